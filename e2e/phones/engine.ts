import { createContext, runInContext } from 'node:vm';

const listMembers = (owner: string, names: string) => names.split(' ').map((name) => `${owner}.${name}`);

/**
 * What Node's engine knows and Hermes doesn't, by `core-js-compat/data` and the version in `react-native/sdks`. It has no `Symbol.dispose`
 * either, which can't be taken away.
 */
const UNKNOWN_TO_HERMES = [
  ...['Array.fromAsync', 'Math.f16round', 'Promise.try', 'Promise.withResolvers', 'RegExp.escape'],
  ...listMembers('ArrayBuffer.prototype', 'transfer transferToFixedLength'),
  ...listMembers('DataView.prototype', 'getFloat16 setFloat16'),
  ...listMembers('Intl', 'DisplayNames DurationFormat ListFormat Locale PluralRules RelativeTimeFormat Segmenter'),
  ...listMembers('Iterator.prototype', 'drop take'),
  ...listMembers('JSON', 'isRawJSON rawJSON'),
  ...['AsyncDisposableStack', 'Atomics', 'DisposableStack', 'FinalizationRegistry', 'Float16Array'],
  ...['SharedArrayBuffer', 'SuppressedError', 'WebAssembly'],
];

export interface Engine {
  /** The global object of the app. */
  globals: Record<string, unknown>;
  run(code: string, filename?: string): unknown;
  /** Makes the engine's own objects of what the phone hands over, for which the app's `instanceof` holds. */
  bring<Value>(value: Value): Value;
  /** Each call into the app goes this way: `onError` gets what it throws. */
  call(callback: () => unknown): void;
  /** Sets the phone's clock. Timers don't go by it. */
  setClock(now: Date): void;
  /** Lets all timers stand still; those whose time has come meanwhile ring once they may run again. */
  holdTimers(isHolding: boolean): void;
  /** Ends the app: it hears of nothing any more. */
  stop(): void;
}

/** Runs scripts as the engine of phones does, with a clock that begins at the given time. */
export function createEngine(now: Date, onError: (error: unknown) => void): Engine {
  const context = createContext();
  const run = (code: string, filename?: string) => runInContext(code, context, { filename });
  const globals = run('globalThis') as Engine['globals'];
  run(UNKNOWN_TO_HERMES.map((name) => `delete ${name};`).join('\n'));
  const setLead = run(`(${createClock})()`) as ReturnType<typeof createClock>;
  const setClock = (time: Date) => setLead(time.getTime() - Date.now());
  setClock(now);

  let isRunning = true;
  const call = (callback: () => unknown) => {
    if (!isRunning) return;
    try {
      callback();
    } catch (error) {
      onError(error);
    }
  };
  const bring = (run(`(${createBring})`) as typeof createBring)(globalThis, call);
  const timers = new Set<number>();
  let areHeld = false;
  const due = new Map<number, () => void>();
  const ring = (timer: number, callback: () => void) => (areHeld ? void due.set(timer, callback) : call(callback));
  const setLater = (callback: (...given: unknown[]) => void, delay?: number, ...given: unknown[]) => {
    const end = () => {
      timers.delete(timer);
      ring(timer, () => callback(...given));
    };
    const timer = Number(setTimeout(end, delay));
    timers.add(timer);
    return timer;
  };
  const clear = (timer: number) => {
    clearTimeout(timer);
    timers.delete(timer);
    due.delete(timer);
  };
  Object.assign(globals, {
    setTimeout: setLater,
    clearTimeout: clear,
    setInterval(callback: (...given: unknown[]) => void, delay: number, ...given: unknown[]) {
      const timer = Number(setInterval(() => ring(timer, () => callback(...given)), delay));
      timers.add(timer);
      return timer;
    },
    clearInterval: clear,
    requestAnimationFrame: (callback: (time: number) => void) => setLater(() => callback(performance.now()), 16),
    cancelAnimationFrame: clear,
    atob,
    btoa,
    TextEncoder: class {
      encode = (text: string) => bring(new TextEncoder().encode(text));
    },
    HermesInternal: { hasPromise: () => true },
  });
  return {
    globals,
    run,
    bring,
    call,
    setClock,
    holdTimers(isHolding) {
      areHeld = isHolding;
      for (const [timer, callback] of areHeld ? [] : due) {
        due.delete(timer);
        call(callback);
      }
    },
    stop() {
      isRunning = false;
      // One that is to ring in some hours would keep all of the app in memory until then.
      for (const timer of timers) clearTimeout(timer);
    },
  };
}

// The engine gets the text of these two, which therefore use nothing from outside them.

function createClock(): (lead: number) => void {
  const { now } = Date;
  let ahead = 0;
  const tellTime = () => now() + ahead;
  globalThis.Date = new Proxy(Date, {
    construct: (target, given, made) => Reflect.construct(target, given.length ? given : [tellTime()], made),
    get: (target, name) => (name === 'now' ? tellTime : Reflect.get(target, name)),
  });
  return (lead) => {
    ahead = lead;
  };
}

function createBring(phone: typeof globalThis, call: Engine['call']) {
  return function bring<Value>(value: Value): Value {
    const make = (): unknown => {
      if (Array.isArray(value)) return Array.from(value, (one) => bring(one));
      if (value instanceof phone.Uint8Array) return Uint8Array.from(value);
      if (value instanceof phone.ArrayBuffer) return Uint8Array.from(new phone.Uint8Array(value)).buffer;
      if (value instanceof phone.Error) return Object.assign(new Error(value.message), value);
      if (value instanceof phone.Promise) {
        return new Promise((resolve, reject) => {
          value.then(
            (answer) => call(() => resolve(bring(answer))),
            (error) => call(() => reject(bring(error))),
          );
        });
      }
      const isPlain = value && Object.getPrototypeOf(value) === phone.Object.prototype;
      return isPlain ? Object.fromEntries(Object.entries(value).map(([key, part]) => [key, bring(part)])) : value;
    };
    return make() as Value;
  };
}
