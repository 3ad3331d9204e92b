export type Listener = (...given: unknown[]) => void;

/** Imitates Expo's C++ base classes for native modules and shared objects. */
export class EventEmitter {
  readonly listeners = new Map<string, Set<Listener>>();

  addListener(event: string, listener: Listener) {
    this.listeners.set(event, (this.listeners.get(event) ?? new Set()).add(listener));
    return { remove: () => this.removeListener(event, listener) };
  }

  removeListener(event: string, listener: Listener) {
    this.listeners.get(event)?.delete(listener);
  }

  removeAllListeners(event: string) {
    this.listeners.delete(event);
  }

  emit(event: string, ...given: unknown[]) {
    for (const listener of this.listeners.get(event) ?? []) listener(...given);
  }
}

export class SharedObject extends EventEmitter {
  release() {}
}
