// First of all, as it sets up how a browser loads the parts of the app that come later.
import 'expo';
import './App/main';
