const { withGradleProperties, withMainActivity } = require('expo/config-plugins');
const changeCode = require('./changeCode');

const CLASS = 'class MainActivity : ReactActivity() {\n';
const CREATION = '  override fun onCreate(savedInstanceState: Bundle?) {\n';

const forgetFirstIntent = `${CREATION}    // What once opened the app must not open again when the system brings the app back.
    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent = Intent(this, MainActivity::class.java)
`;

const takeNewIntent = `${CLASS}  /** One that brings the app back comes before the app's own code could listen. */
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    QuickActionsReactActivityLifecycleListener(this).onCreate(this, null)
    super.onNewIntent(intent)
  }

`;

const IMPORT = 'import android.os.Bundle\n';
const imports = `import android.content.Intent
${IMPORT}import expo.modules.quickactions.QuickActionsReactActivityLifecycleListener
`;

/**
 * Has the links, messages and shortcuts that open the Android app do so once, also where the system had
 * ended the app meanwhile.
 */
module.exports = (config) => {
  const withActivity = withMainActivity(config, (project) =>
    [
      [IMPORT, imports],
      [CLASS, takeNewIntent],
      [CREATION, forgetFirstIntent],
    ].reduce((changed, [before, after]) => changeCode(changed, before, after), project),
  );
  return withGradleProperties(withActivity, (project) => {
    // No update comes over the air, and while the app waits for one it misses its intents.
    const key = 'EX_UPDATES_ANDROID_DELAY_LOAD_APP';
    project.modResults.push({ type: 'property', key, value: 'false' });
    return project;
  });
};
