// An app that Android has ended starts with the link that first opened it, and React Native drops the one that brings it
// back now, as it doesn't run yet: the old one must not open again, and the new one takes its place.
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
