import { readFileSync } from 'node:fs';
import { createOnDemand } from './createOnDemand.ts';
import type { Engine } from './engine.ts';
import type { Memory } from './memory.ts';
import type { NativeModule } from './nativeModules.ts';
import type { System } from './specs.ts';

const WINDOW = { width: 390, height: 844, scale: 3, fontScale: 1 };
const PIXELS = { width: 1170, height: 2532, scale: 3, fontScale: 1, densityDpi: 480 };
const FRAME = { x: 0, y: 0, width: WINDOW.width, height: WINDOW.height };
const INSETS = { top: 47, left: 0, right: 0, bottom: 34 };

function readVersion() {
  const { version } = JSON.parse(readFileSync('node_modules/react-native/package.json', 'utf8'));
  const [major, minor, patch] = version.split('.').map(Number);
  return { major, minor, patch, prerelease: null };
}

/** The native half of React Native and its packages: what the app gets an answer from. Null stands for what isn't there. */
export function createReactNativeModules(
  system: System,
  { call }: Engine,
  { texts, secrets }: Memory,
  onFault: (fault: string) => void,
): Record<string, NativeModule | null> {
  const isIos = system === 'ios';
  const animations: NativeModule = {
    getValue: (_node, answer) => answer(0),
    /** Every animation is over at once. */
    startAnimatingNode: (_animation, _node, { toValue = 1 }, end) =>
      void setTimeout(() => call(() => end({ finished: true, value: toValue }))),
  };
  return {
    DeviceInfo: {
      getConstants: () => ({
        isEdgeToEdge: !isIos,
        Dimensions: isIos
          ? { window: WINDOW, screen: WINDOW }
          : { windowPhysicalPixels: PIXELS, screenPhysicalPixels: PIXELS },
      }),
    },
    PlatformConstants: {
      getConstants: () => ({
        reactNativeVersion: readVersion(),
        ...(isIos ? { osVersion: '18.0', systemName: 'iOS', interfaceIdiom: 'phone' } : { Version: 34, Release: '14' }),
      }),
    },
    SourceCode: { getConstants: () => ({ scriptURL: 'file:///main.jsbundle' }) },
    I18nManager: { getConstants: () => ({ isRTL: false, localeIdentifier: 'nb_NO' }) },
    StatusBarManager: { getConstants: () => ({ HEIGHT: INSETS.top }) },
    RNCSafeAreaContext: { getConstants: () => ({ initialWindowMetrics: { frame: FRAME, insets: INSETS } }) },
    AppState: {
      getConstants: () => ({ initialAppState: 'active' }),
      getCurrentAppState: (answer) => answer({ app_state: 'active' }),
    },

    // The bundle knows what each flag is where nobody says otherwise.
    NativeReactNativeFeatureFlagsCxx: createOnDemand(() => () => undefined),
    NativeMicrotasksCxx: { queueMicrotask: (callback) => queueMicrotask(() => call(callback)) },
    NativePerformanceCxx: { now: () => performance.now() },
    ExceptionsManager: { reportException: ({ message, extraData }) => onFault(extraData?.rawStack ?? message) },

    NativeAnimatedTurboModule: animations,
    // Without batches, an Android gets one operation after the other, as an iPhone does.
    NativeAnimatedModule: { ...animations, queueAndExecuteBatchedOperations: undefined },
    RNGestureHandlerModule: { installUIRuntimeBindings: () => true },

    AccessibilityInfo: {
      isReduceMotionEnabled: (answer) => answer(false),
      isTouchExplorationEnabled: (answer) => answer(false),
    },
    AccessibilityManager: isIos
      ? {
          getCurrentReduceMotionState: (answer) => answer(false),
          getCurrentVoiceOverState: (answer) => answer(false),
        }
      : null,
    IntentAndroid: { canOpenURL: async () => false },
    LinkingManager: { canOpenURL: async () => false },
    RNPermissions: {
      check: async () => 'denied',
      checkNotifications: async () => ({ status: 'denied', settings: {} }),
    },

    RNCAsyncStorage: {
      multiGet: (keys: string[], answer) =>
        answer(
          null,
          keys.map((key) => [key, texts.get(key) ?? null]),
        ),
      multiSet(pairs: [string, string][], answer) {
        for (const [key, text] of pairs) {
          // Its spec leaves open what a pair holds.
          if (typeof text !== 'string') onFault(`RNCAsyncStorage.multiSet: ${key} is ${text}, not String`);
          texts.set(key, text);
        }
        answer(null);
      },
      multiRemove(keys: string[], answer) {
        for (const key of keys) texts.delete(key);
        answer(null);
      },
    },
    RNKeychainManager: {
      getGenericPasswordForOptions: async ({ service }) => secrets.get(service) ?? false,
      async setGenericPasswordForOptions({ service }, username, password) {
        secrets.set(service, { service, username, password });
        return { service, storage: 'KC' };
      },
      resetGenericPasswordForOptions: async ({ service }) => secrets.delete(service),
    },
  };
}
