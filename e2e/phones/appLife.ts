import type { Engine } from './engine.ts';
import type { NativeModule } from './nativeModules.ts';
import type { System } from './specs.ts';
import type { App } from './startApp.ts';

/** What can cover the app: another app, or the payment sheet, which is a window of its own on Android. */
type Cover = 'another app' | 'payment sheet';

/** The app's state (foreground or background), and what it may do in the background. */
export interface AppLife {
  setCovered(by: Cover, isCovered: boolean): void;
  isInFront(): boolean;
  /** Starts a task that the app has registered. Returns a function that ends it. */
  startTask(name: string): () => void;
  modules: Record<string, NativeModule>;
}

/** Behaves like React Native's `JavaTimerManager` and `HeadlessJsTaskContext`. */
export function createAppLife(system: System, { holdTimers }: Engine, notify: App['notify']): AppLife {
  const tasks = new Set<number>();
  let lastTask = 0;
  const covers = new Set<Cover>();
  const isInFront = () => covers.size === 0;
  /** While another window covers the app, Android only runs timers during a task. */
  const update = () => holdTimers(system === 'android' && covers.size > 0 && tasks.size === 0);
  const endTask = (id: number) => {
    tasks.delete(id);
    update();
  };
  return {
    setCovered(by, isCovered) {
      const wasInFront = isInFront();
      if (isCovered) covers.add(by);
      else covers.delete(by);
      if (isInFront() === wasInFront) return;
      update();
      notify('RCTDeviceEventEmitter', 'emit', 'appStateDidChange', {
        app_state: isInFront() ? 'active' : 'background',
      });
    },
    isInFront,
    startTask(name) {
      lastTask += 1;
      const id = lastTask;
      tasks.add(id);
      notify('AppRegistry', 'startHeadlessTask', id, name, {});
      return () => endTask(id);
    },
    modules: { HeadlessJsTaskSupport: { notifyTaskFinished: endTask } },
  };
}
