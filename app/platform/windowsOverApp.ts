import { Platform } from 'react-native';

/** Milliseconds that a window takes to leave after it has told its end. */
const LEAVING = 700;
/** Milliseconds in which a window may still be on its way. */
const COMING = 2000;

/** When each was opened. */
const windows = new Map<symbol, number>();
const listeners = new Set<() => void>();

function remove(id: symbol): void {
  if (windows.delete(id)) for (const listener of [...listeners]) listener();
}

/**
 * What others than the app lay over it: the phone's share sheet and photo picker, the page to sign in, the sheet to pay. Below
 * one, iOS shows no new layer of the app, and a layer that is told to hide takes the window down and stays itself, unseen, over
 * all the rest. So both have to wait.
 */
export const windowsOverApp = {
  /** Gives what is to be called when the window begins to leave. */
  add(): () => void {
    if (Platform.OS !== 'ios') return () => {};
    const id = Symbol('window');
    windows.set(id, Date.now());
    for (const listener of [...listeners]) listener();
    return () => void setTimeout(remove, LEAVING, id);
  },
  areThere: () => windows.size > 0,
  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  /** Runs it now, or as soon as nothing covers the app. */
  whenGone(callback: () => void): void {
    if (windows.size === 0) {
      callback();
      return;
    }
    const stop = windowsOverApp.subscribe(() => {
      if (windows.size > 0) return;
      stop();
      callback();
    });
  },
  /** A touch in the app says that nothing covers it: not every window tells its end. */
  noticeTouch(): void {
    for (const [id, openedAt] of windows) if (Date.now() - openedAt > COMING) remove(id);
  },
};

export async function layOverApp<Result>(window: Promise<Result>): Promise<Result> {
  const end = windowsOverApp.add();
  try {
    return await window;
  } finally {
    end();
  }
}
