import type { Engine } from './engine.ts';
import type { NativeModule } from './nativeModules.ts';
import type { System } from './specs.ts';
import type { App } from './startApp.ts';

/** Whether the app is in front, and what it may do while it isn't. */
export interface AppLife {
  setInFront(isInFront: boolean): void;
  /** Begins a task that the app has registered. Gives what ends it. */
  startTask(name: string): () => void;
  modules: Record<string, NativeModule>;
}

/** As React Native's `JavaTimerManager` and `HeadlessJsTaskContext` have it. */
export function createAppLife(system: System, { holdTimers }: Engine, notify: App['notify']): AppLife {
  const tasks = new Set<number>();
  let lastTask = 0;
  let isInFront = true;
  /** Behind another window, Android runs timers only for a task. */
  const update = () => holdTimers(system === 'android' && !isInFront && tasks.size === 0);
  const endTask = (id: number) => {
    tasks.delete(id);
    update();
  };
  return {
    setInFront(isInFrontNow) {
      isInFront = isInFrontNow;
      update();
      notify('RCTDeviceEventEmitter', 'emit', 'appStateDidChange', { app_state: isInFront ? 'active' : 'background' });
    },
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
