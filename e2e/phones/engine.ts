import { createContext, runInContext } from 'node:vm';

const listMembers = (owner: string, names: string) => names.split(' ').map((name) => `${owner}.${name}`);

/**
 * Features that Node has and Hermes lacks, according to `core-js-compat/data` and the version in `react-native/sdks`.
 * Hermes also lacks `Symbol.dispose`, which can't be removed here.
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
  globals: Record<string, unknown>;
  run(code: string, filename?: string): unknown;
  /** Converts values from the phone to the engine's own objects, so that the app's `instanceof` works. */
  bring<Value>(value: Value): Value;
  /** Wraps every call into the app. Errors go to `onError`. */
  call(callback: () => unknown): void;
  /** Sets the phone's clock. Timers aren't affected. */
  setClock(now: Date): void;
  /** Pauses all timers. Those that become due meanwhile run afterwards. */
  holdTimers(isHolding: boolean): void;
  /** Ends the app: it gets no more calls. */
  stop(): void;
}

/** Runs scripts like the phones' engine, with a clock that starts at the given time. */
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
      // A timer due in some hours would keep the whole app in memory.
      for (const timer of timers) clearTimeout(timer);
    },
  };
}

// The source code of these two functions runs inside the engine, so they can't use anything from outside.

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
