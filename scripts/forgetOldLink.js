const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

const MEMBERS = `  // A script that was loaded anew, such as by an update, would ask for the link again.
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

const AT_START = `    // Android keeps the link that once opened the application. With a new screen, or from the list of recent
    // applications, it would hand that over again.
    val isOld = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isOld) forgetLink()
    reactHost.addBeforeDestroyListener(forgetLink)`;

/** Lets the application follow every link, and each only once. */
module.exports = (config) =>
  withMainActivity(config, (project) => {
    const add = (tag, newSrc, anchor, offset) => {
      const src = project.modResults.contents;
      const merged = CodeGenerator.mergeContents({ tag, src, newSrc, anchor, offset, comment: '//' });
      project.modResults.contents = merged.contents;
    };
    add('forgetOldLink', MEMBERS, /^class MainActivity/, 1);
    add('forgetOldLink-start', AT_START, /super\.onCreate\(/, 0);
    return project;
  });
