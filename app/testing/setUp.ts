import { configure } from '@testing-library/react-native';
import { AppState, NativeModules } from 'react-native';
import { deleteDatabaseAsync, NativeDatabase, NativeStatement } from './nativeDatabase';
import { nativeKeyValueStore } from './nativeKeyValueStore';

// The real packages run in the tests; only their native modules are replaced.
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

// Long, because a busy machine can be slow. Tests don't wait longer than necessary.
configure({ asyncUtilTimeout: 20_000 });

// Jest's own mock has a function here instead of a state.
beforeEach(() => void Object.assign(AppState, { currentState: 'active' }));
