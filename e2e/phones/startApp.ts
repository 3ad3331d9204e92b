import { readFileSync } from 'node:fs';
import { type AppLife, createAppLife } from './appLife.ts';
import { findBundle } from './builtApp.ts';
import { createOnDemand } from './createOnDemand.ts';
import { createEngine, type Engine } from './engine.ts';
import { installExpo, type Outside } from './expoModules.ts';
import { createHostModules } from './hostModules.ts';
import type { Memory } from './memory.ts';
import { createNativeModules } from './nativeModules.ts';
import { createOtherApps, type OtherApps } from './otherApps.ts';
import { createPaymentSheet, type PaymentSheet } from './paymentSheet.ts';
import { createReactNativeModules } from './reactNativeModules.ts';
import { createScreen, type Screen } from './screen.ts';
import type { Specs, System } from './specs.ts';

export interface App {
  screen: Screen;
  paymentSheet: PaymentSheet;
  otherApps: OtherApps;
  setCovered: AppLife['setCovered'];
  sounds: Outside['sounds'];
  setClock: Engine['setClock'];
  /** Tells the app that the network is lost or back. */
  tellNetwork(isConnected: boolean): void;
  openLink(url: string): void;
  /** Calls a module that the app has registered for its native side. */
  notify(module: string, method: string, ...given: unknown[]): void;
  /** Destroys and rebuilds the screen, as Android may do at any time. The script keeps running. */
  rebuildScreen(): void;
  /** Ends the app, as the phone may do at any time. */
  stop(): void;
}

/** How the app is started, if not by its icon. */
export interface Start {
  link?: string;
  /** The action of a tapped push message. */
  push?: string;
}

interface Surroundings {
  system: System;
  specs: Specs;
  memory: Memory;
  outside: Pick<Outside, 'isConnected' | 'fetch' | 'browse'>;
  now: Date;
  start: Start;
  onFault: (fault: string) => void;
}

/**
 * Starts the built app as a phone's host does.
 *
 * After an update of React Native or Expo, begin here: `npm run phones -- ticket`. The errors say what is missing.
 * - "nobody plays it yet": a method of a native module. Look in its package's `android` or `ios` folder for what it
 *   returns, and imitate it in `reactNativeModules.ts` or `expoModules.ts`.
 * - "is not a function" or "not defined" before anything is rendered: a global that React Native's C++ sets. Look for
 *   its name in `react-native/ReactCommon`, and set it below or in `screen.ts`.
 * - If the phones' engine has got new features, remove them from the list in `engine.ts`.
 */
export function startApp({ system, specs, memory, outside, now, start, onFault }: Surroundings): App {
  const engine = createEngine(now, (error) => onFault(String((error as Error)?.stack ?? error)));
  const { globals, call, bring } = engine;
  const screen = createScreen(system, engine, specs, onFault);
  const callable = new Map<string, () => Record<string, (...given: unknown[]) => void>>();
  const notify: App['notify'] = (module, method, ...given) =>
    call(() => {
      const notified = callable.get(module)?.();
      notified?.[method]?.(...bring(given));
    });
  const life = createAppLife(system, engine, notify);
  const paymentSheet = createPaymentSheet(system, life, notify);
  const openLink = (url: string) => {
    if (!paymentSheet.takeLink(url)) notify('RCTDeviceEventEmitter', 'emit', 'url', { url });
  };
  const otherApps = createOtherApps(life, notify, openLink);
  const host = createHostModules(memory);
  const played = {
    ...createReactNativeModules(system, engine, memory, onFault),
    ...host,
    ...life.modules,
    ...paymentSheet.modules,
    ...otherApps.modules,
    PushBridge: {
      ...host.PushBridge,
      // A tapped message is reported as soon as there is a listener.
      addListener: () =>
        void setTimeout(() => start.push && notify('RCTDeviceEventEmitter', 'emit', 'PUSH_RECEIVED', start.push)),
    },
    NativeDOMCxx: screen.dom,
  };

  Object.assign(globals, {
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, create: () => Record<string, () => void>) => callable.set(name, create),
    nativeModuleProxy: createNativeModules(engine, specs, played, onFault),
    nativePerformanceNow: () => performance.now(),
    // Only warnings, because errors also reach the ExceptionsManager.
    nativeLoggingHook: (message: string, level: number) => void (level === 2 && onFault(message)),
    // No scripts run on the UI thread, so animations there stay at their start.
    __workletsModuleProxy: createOnDemand((name) => () => (name.startsWith('create') ? {} : undefined)),
    __reanimatedModuleProxy: createOnDemand(() => () => undefined),
  });
  const { setCovered, isInFront } = life;
  const sounds: App['sounds'] = new Set();
  const emit = installExpo(system, engine, memory, { ...outside, openLink, setCovered, isInFront, sounds }, onFault);

  const bundle = findBundle(system);
  call(() => engine.run(readFileSync(bundle, 'utf8'), bundle));
  const given = { language: 'no', isNotchPhone: true, uriPrefix: 'com.tavo' };
  let rootTag = 11;
  const show = (initialUrl?: string) =>
    notify('AppRegistry', 'runApplication', 'Tavo', { rootTag, initialProps: { ...given, initialUrl } });
  const rebuildScreen = () => {
    call(() => (globals.RN$stopSurface as (tag: number) => void)(rootTag));
    rootTag += 10;
    show();
  };
  show(start.link);
  const { stop, setClock } = engine;
  const tellNetwork = (isConnected: boolean) => emit('ExpoNetwork', 'onNetworkStateChanged', { isConnected });
  const parts = { screen, paymentSheet, otherApps, sounds };
  return { ...parts, setCovered, setClock, tellNetwork, openLink, notify, rebuildScreen, stop };
}
