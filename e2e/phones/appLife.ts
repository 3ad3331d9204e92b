import type { Engine } from './engine.ts';
import type { NativeModule } from './nativeModules.ts';
import type { System } from './specs.ts';
import type { App } from './startApp.ts';

/** What can lie over the app: another one, or the payment sheet, which is a window of its own on Android. */
type Cover = 'another app' | 'payment sheet';

/** Whether the app is in front, and what it may do while it isn't. */
export interface AppLife {
  setCovered(by: Cover, isCovered: boolean): void;
  isInFront(): boolean;
  /** Begins a task that the app has registered. Gives what ends it. */
  startTask(name: string): () => void;
  modules: Record<string, NativeModule>;
}

/** As React Native's `JavaTimerManager` and `HeadlessJsTaskContext` have it. */
export function createAppLife(system: System, { holdTimers }: Engine, notify: App['notify']): AppLife {
  const tasks = new Set<number>();
  let lastTask = 0;
  const covers = new Set<Cover>();
  const isInFront = () => covers.size === 0;
  /** Behind another window, Android runs timers only for a task. */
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
