// When Android has ended the app and starts it again, it passes on the link that first opened it, which must not open a
// second time. React Native drops a link that comes before it runs, so a new link takes the place of the old one.
const { withMainActivity } = require('expo/config-plugins');
const { addCode } = require('./nativeCode');

const code = `
  private val isStarting: Boolean
    get() = reactHost?.lifecycleState == com.facebook.react.common.LifecycleState.BEFORE_CREATE

  override fun onPostCreate(savedInstanceState: Bundle?) {
    super.onPostCreate(savedInstanceState)
    val isFromRecents = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (isStarting && (savedInstanceState != null || isFromRecents)) {
      intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
    }
  }

  override fun onNewIntent(intent: android.content.Intent) {
    if (isStarting) setIntent(intent)
    super.onNewIntent(intent)
  }
`;

module.exports = (project) =>
  withMainActivity(project, (file) => addCode(file, { tag: 'newest-link', after: /^class MainActivity/, code }));
