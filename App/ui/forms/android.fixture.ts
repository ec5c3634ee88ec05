import { Platform } from 'react-native';

// Import it first: modules read the platform when they load.
Platform.OS = 'android';
