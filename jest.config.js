/** Tests of code for phones, with stand-ins for native modules. */
const app = {
  displayName: 'app',
  preset: 'jest-expo',
  roots: ['<rootDir>/app'],
  resolver: 'react-native-reanimated/jest/resolver.js',
  testEnvironment: '<rootDir>/app/testing/PhoneEnvironment.js',
  setupFiles: ['react-native-gesture-handler/jestSetup.js'],
  setupFilesAfterEnv: ['<rootDir>/app/testing/checkEachScreen.ts', '<rootDir>/app/testing/setUp.ts'],
  moduleNameMapper: {
    '^bwip-js$': 'bwip-js/node',
    '^expo/devtools$': '<rootDir>/app/testing/expoDevtools.ts',
    '^expo-network$': '<rootDir>/app/testing/expoNetwork.ts',
    '^react-native-keychain$': '<rootDir>/app/testing/reactNativeKeychain.ts',
    '^react-native-keyboard-controller$': 'react-native-keyboard-controller/jest',
    '^react-native-maps$': '<rootDir>/app/testing/reactNativeMaps.tsx',
    '^react-native-webview$': '<rootDir>/app/testing/reactNativeWebview.tsx',
    '^react-native-worklets$': 'react-native-worklets/lib/module/mock',
    '^\\./data/packed/latest\\.json$': '<rootDir>/app/core/formatting/timeZones.json',
  },
  transformIgnorePatterns: [
    '/node_modules/(?!(@?react-native|@?expo|@react-navigation|jotai))',
    '/node_modules/react-native-reanimated/plugin/',
  ],
};

/** Tests of code for Node. */
const node = {
  displayName: 'node',
  testEnvironment: 'node',
  roots: ['<rootDir>/backend', '<rootDir>/tools'],
  transform: {
    '\\.ts$': ['babel-jest', { presets: ['babel-preset-expo'], caller: { name: 'metro', platform: 'web' } }],
  },
};

export default { passWithNoTests: false, testTimeout: 120_000, projects: [app, node] };
