import { Platform } from 'react-native';

/** Milliseconds that a window needs to close after reporting its end. */
const LEAVING = 700;
/** Milliseconds that a window may need to appear. */
const COMING = 2000;

/** Open windows, with the time at which they were opened. */
const windows = new Map<symbol, number>();
const listeners = new Set<() => void>();

function remove(id: symbol): void {
  if (windows.delete(id)) for (const listener of [...listeners]) listener();
}

/**
 * System windows above the app, such as the share sheet or the payment sheet. Under them iOS shows no new modal, and
 * hiding one closes the window and leaves the modal invisibly on top. Both have to wait.
 */
export const systemWindows = {
  /** Registers a window. Call the returned function when it begins to close. */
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
  /** Runs the callback once no window covers the app. */
  whenGone(callback: () => void): void {
    if (windows.size === 0) {
      callback();
      return;
    }
    const stop = systemWindows.subscribe(() => {
      if (windows.size > 0) return;
      stop();
      callback();
    });
  },
  /** A touch in the app means that no window covers it, since not all windows report their end. */
  noticeTouch(): void {
    for (const [id, openedAt] of windows) if (Date.now() - openedAt > COMING) remove(id);
  },
};

export async function trackSystemWindow<Result>(window: Promise<Result>): Promise<Result> {
  const end = systemWindows.add();
  try {
    return await window;
  } finally {
    end();
  }
}
