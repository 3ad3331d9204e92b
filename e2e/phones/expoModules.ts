import { createHash, randomUUID, webcrypto } from 'node:crypto';
import { deleteDatabaseAsync, NativeDatabase, NativeStatement } from '../../app/testing/nativeDatabase.ts';
import type { AppLife } from './appLife.ts';
import { createAudioModule } from './audioModule.ts';
import { createOnDemand } from './createOnDemand.ts';
import type { Engine } from './engine.ts';
import { createFileModules } from './fileModules.ts';
import { createLocationModule } from './locationModule.ts';
import type { Memory } from './memory.ts';
import { EventEmitter, type Listener, SharedObject } from './sharedObject.ts';
import type { System } from './specs.ts';

/** The app may refer to this class or extend it, but not create an instance. */
const createMissingClass = (onUse: () => void) =>
  class extends SharedObject {
    constructor() {
      super();
      onUse();
    }
  };

/** Expo looks for these, but works without them. */
const NOT_IN_THE_APP = ['ExpoGo', 'ExpoUpdates'];

/** Connections to the world outside of the phone. */
export interface Outside {
  isConnected(): boolean;
  /** Sends the app's requests; rejects without a network. */
  fetch(url: string, init: RequestInit): Promise<Response>;
  /** Opens a page in the phone's browser. Resolves to the link back to the app, if the page reaches it. */
  browse(url: string): Promise<string | undefined>;
  openLink(url: string): void;
  setCovered: AppLife['setCovered'];
  isInFront: AppLife['isInFront'];
  /** Sounds playing now. */
  sounds: Set<object>;
}

/**
 * Imitates the native half of Expo. Its modules have no specs, so everything that the app calls is written here.
 * Returns a function that sends a module's events.
 */
export function installExpo(
  system: System,
  engine: Engine,
  memory: Memory,
  outside: Outside,
  onFault: (fault: string) => void,
): (module: string, event: string, told: object) => void {
  const { bring, call } = engine;
  const { id } = memory;

  class NativeResponse extends SharedObject {
    answer: Response | undefined;

    get status() {
      return this.answer?.status ?? -1;
    }

    get url() {
      return this.answer?.url ?? '';
    }

    get _rawHeaders() {
      return bring([...(this.answer?.headers ?? [])]);
    }

    text() {
      return bring(this.answer?.text());
    }

    arrayBuffer() {
      return bring(this.answer?.arrayBuffer());
    }
  }

  class NativeRequest extends SharedObject {
    readonly response: NativeResponse;
    readonly controller = new AbortController();

    constructor(response: NativeResponse) {
      super();
      this.response = response;
    }

    cancel() {
      this.controller.abort();
    }

    start(url: string, { method, headers }: RequestInit, body: Uint8Array<ArrayBuffer> | null) {
      const { signal } = this.controller;
      const send = async () => {
        this.response.answer = await outside.fetch(url, { method, headers, body, signal });
      };
      return bring(send());
    }
  }

  const played: Record<string, object> = {
    ExpoFetchModule: { NativeRequest, NativeResponse },
    ExpoCrypto: {
      getRandomValues: (values: Uint8Array) =>
        void values.set(webcrypto.getRandomValues(new Uint8Array(values.length))),
      digestStringAsync: async (_algorithm: string, text: string, { encoding }: { encoding: 'hex' | 'base64' }) =>
        createHash('sha256').update(text).digest(encoding),
    },
    ExpoSQLite: {
      defaultDatabaseDirectory: `/${id}`,
      bundledExtensions: {},
      NativeDatabase,
      NativeStatement,
      deleteDatabaseAsync,
      ensureDatabasePathExistsAsync: async () => {},
    },
    ExpoHaptics: { impactAsync: async () => {} },
    ExpoStoreReview: { isAvailableAsync: async () => true, requestReview: async () => {} },
    ExpoNetwork: { getNetworkStateAsync: async () => ({ isConnected: outside.isConnected() }) },
    ExpoLocation: createLocationModule(system, engine, memory),
    ExpoAudio: createAudioModule(system, engine, memory, outside),
    ExpoWebBrowser: {
      async openAuthSessionAsync(url: string) {
        const link = await outside.browse(url);
        return link ? { type: 'success', url: link } : { type: 'cancel' };
      },
      async openBrowserAsync(url: string) {
        outside.setCovered('another app', true);
        outside.browse(url).then((link) => {
          if (link) outside.openLink(link);
          outside.setCovered('another app', false);
        });
        return { type: 'opened' };
      },
      dismissBrowser: async () => {},
    },
    ExponentConstants: { appOwnership: null, manifest: null, name: 'Tavo' },
    ...createFileModules(system, engine, memory, outside.fetch),
  };
  const createModule = (name: string) => {
    const module = Object.assign(new EventEmitter(), played[name]) as unknown as Record<string, unknown>;
    return createOnDemand((member) => {
      const isClass = /^[A-Z]/.test(member);
      const tellMissing = () => onFault(`${name}.${member}: nobody plays it yet`);
      if (!(member in module)) return isClass ? createMissingClass(tellMissing) : tellMissing;
      const part = module[member];
      return isClass || typeof part !== 'function' ? part : (...given: unknown[]) => bring(part.apply(module, given));
    });
  };
  const modules = createOnDemand((name) => (NOT_IN_THE_APP.includes(name) ? undefined : createModule(name)));
  engine.globals.expo = {
    EventEmitter,
    SharedObject,
    SharedRef: class extends SharedObject {},
    NativeModule: class extends EventEmitter {},
    modules,
    uuidv4: randomUUID,
    getViewConfig: () => bring({ validAttributes: {}, directEventTypes: {} }),
    installOnUIRuntime() {},
  };
  return (module, event, told) => call(() => (modules[module] as Record<string, Listener>).emit?.(event, told));
}
