const { withMainActivity } = require('expo/config-plugins');

const MEMBERS = `
  // A script that was loaded anew, such as by an update, would ask for the link again.
  private val forgetLink = { intent.data = null }

  // While the script loads it hears of no link. Later it asks for the one that the screen was opened with.
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

  override fun onDestroy() {
    reactHost.removeBeforeDestroyListener(forgetLink)
    super.onDestroy()
  }
`;

const AT_START = `
    // Android keeps the link that once opened the application. With a new screen, or from the list of recent
    // applications, it would hand that over again.
    val isOld = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isOld) forgetLink()
    reactHost.addBeforeDestroyListener(forgetLink)
`;

/** Lets the application follow every link, and each only once. */
module.exports = (config) =>
  withMainActivity(config, (project) => {
    project.modResults.contents = project.modResults.contents
      .replace(/^class MainActivity.*\n/m, `$&${MEMBERS.slice(1)}\n`)
      .replace(/^.*super\.onCreate\(/m, `${AT_START.trimEnd()}\n$&`);
    return project;
  });
