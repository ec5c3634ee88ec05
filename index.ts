// First of all, as it sets up how a browser loads the parts of the app that come later.
import 'expo';
// Then the crash reports, so that nothing that fails from here on goes unseen.
import './App/foundation/logger';
import './App/main';
