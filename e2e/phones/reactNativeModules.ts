import { readFileSync } from 'node:fs';
import { createOnDemand } from './createOnDemand.ts';
import type { Engine } from './engine.ts';
import type { Memory } from './memory.ts';
import type { NativeModule } from './nativeModules.ts';
import type { System } from './specs.ts';
import { createStores } from './stores.ts';

const WIDTH = 390;
const HEIGHT = 844;
const FRAME = { x: 0, y: 0, width: WIDTH, height: HEIGHT };
const INSETS = { top: 47, left: 0, right: 0, bottom: 34 };

/** Size of the window and of the texts, as each system reports them. */
export function describeWindow(system: System, isOnItsSide = false, fontScale = 1) {
  const scale = 3;
  const [width, height] = isOnItsSide ? [HEIGHT, WIDTH] : [WIDTH, HEIGHT];
  const window = { width, height, scale, fontScale };
  const pixels = { ...window, width: width * scale, height: height * scale, densityDpi: 480 };
  return system === 'ios' ? { window, screen: window } : { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels };
}

function readVersion() {
  const { version } = JSON.parse(readFileSync('node_modules/react-native/package.json', 'utf8'));
  const [major, minor, patch] = version.split('.').map(Number);
  return { major, minor, patch, prerelease: null };
}

/**
 * Imitates the native half of React Native and its packages, as far as the app needs answers. Null means that a module
 * doesn't exist.
 */
export function createReactNativeModules(
  system: System,
  { call }: Engine,
  memory: Memory,
  onFault: (fault: string) => void,
): Record<string, NativeModule | null> {
  const { permissions } = memory;
  const isIos = system === 'ios';
  /** The owner refuses the first time the phone asks. */
  const refuseNotifications = () => {
    if (permissions.notifications === 'denied') permissions.notifications = 'blocked';
    return permissions.notifications;
  };
  const animations: NativeModule = {
    getValue: (_node, answer) => answer(0),
    startAnimatingNode: (_animation, _node, { toValue = 1 }, end) =>
      void setTimeout(() => call(() => end({ finished: true, value: toValue }))),
  };
  return {
    DeviceInfo: {
      getConstants: () => ({
        isEdgeToEdge: !isIos,
        Dimensions: describeWindow(system),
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

    // Without a native value, the bundle uses each flag's default.
    NativeReactNativeFeatureFlagsCxx: createOnDemand(() => () => undefined),
    NativeMicrotasksCxx: { queueMicrotask: (callback) => queueMicrotask(() => call(callback)) },
    NativePerformanceCxx: { now: () => performance.now() },
    ExceptionsManager: { reportException: ({ message, extraData }) => onFault(extraData?.rawStack ?? message) },

    NativeAnimatedTurboModule: animations,
    // Makes Android send single operations like iOS, instead of batches.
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
    ReactNativeBlobUtil: { excludeFromBackupKey: async () => [null] },
    RNPermissions: {
      // Android only reports "blocked" when it is asked to show its dialog.
      check: async () => (permissions.notifications === 'granted' ? 'granted' : 'denied'),
      checkNotifications: async () => ({ status: permissions.notifications, settings: {} }),
      request: async () => refuseNotifications(),
      requestNotifications: async () => ({ status: refuseNotifications(), settings: {} }),
    },

    ...createStores(memory, call, onFault),
  };
}
