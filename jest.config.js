const app = {
  preset: 'jest-expo',
  // Takes the worklets library's files for browsers: those for phones need a native engine.
  resolver: 'react-native-worklets/jest/resolver.js',
  testMatch: ['<rootDir>/{App,api}/**/*.test.{ts,tsx}'],
  // Tests send real HTTP requests, so the client has to be its build for Node, and not the one for phones that the
  // preset would pick.
  moduleNameMapper: { '^axios$': require.resolve('axios') },
  setupFiles: ['<rootDir>/jest.setup.ts'],
  setupFilesAfterEnv: ['<rootDir>/jest.patience.ts'],
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@expo-google-fonts/.*|react-navigation|@react-navigation/.*|react-native-svg|@reduxjs/toolkit|immer|react-redux))',
  ],
};

/** Talks to real servers, so it keeps the runtime's own fetch. */
const operator = { testEnvironment: 'node', testMatch: ['<rootDir>/operator/**/*.test.ts'] };

// A connection that a test has left open must not keep the run waiting.
module.exports = { projects: [app, operator], testTimeout: 30_000, forceExit: true };
