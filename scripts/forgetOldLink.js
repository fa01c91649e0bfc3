const { withMainActivity } = require('expo/config-plugins');

const FORGET = `
    // Android keeps the link that once opened the application. With a new screen, or from the list of recent
    // applications, it would hand that over again.
    val isOld = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isOld) intent.data = null
`;

/** Lets the application follow a link only once. */
module.exports = (config) =>
  withMainActivity(config, (project) => {
    project.modResults.contents = project.modResults.contents.replace(
      /^.*super\.onCreate\(/m,
      `${FORGET.trimEnd()}\n$&`,
    );
    return project;
  });
