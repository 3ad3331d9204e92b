import { configure } from '@testing-library/react-native';
import { AppState, NativeModules } from 'react-native';
import { deleteDatabaseAsync, NativeDatabase, NativeStatement } from './nativeDatabase';
import { nativeKeyValueStore } from './nativeKeyValueStore';

// The packages themselves run in the tests; only what they find on a phone is played.
Object.assign(NativeModules, { RNCAsyncStorage: nativeKeyValueStore, RNMapsAirModule: {} });
Object.assign((globalThis as unknown as { expo: { modules: object } }).expo.modules, {
  ExpoSQLite: {
    defaultDatabaseDirectory: '/data',
    ensureDatabasePathExistsAsync: async () => {},
    NativeDatabase,
    NativeStatement,
    deleteDatabaseAsync,
  },
});

// Tests look for whole words.
jest.mock('../design-system/base/addSoftHyphens', () => ({ addSoftHyphens: (text: string) => text }));
jest.mock('../design-system/base/joinSpans', () => ({ joinSpans: (text: string) => text }));

// What is waited for comes at once, but a busy machine may take its time over it.
configure({ asyncUtilTimeout: 20_000 });

// Jest's own stand-in has a function here, which is no state.
beforeEach(() => void Object.assign(AppState, { currentState: 'active' }));
