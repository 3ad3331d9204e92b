type Listener = (url: string) => void;

export interface LinkHub {
  /** Opens an address outside the app. Rejects when no app on the phone can open it. */
  open(url: string): Promise<void>;
  setOwnPrefixes(prefixes: string[]): void;
  /** Passes the app's own links directly to the listeners; opens all others outside. */
  follow(url: string): Promise<void>;
  /** Listens to links that open while the app is running. */
  subscribe(listener: Listener): () => void;
}

export function createLinkHub(openOutside: (url: string) => Promise<unknown>): LinkHub & { receive: Listener } {
  let ownPrefixes: string[] = [];
  const listeners = new Set<Listener>();
  const receive = (url: string) => {
    for (const listener of [...listeners]) listener(url);
  };
  const open = async (url: string) => {
    await openOutside(url);
  };
  return {
    open,
    receive,
    setOwnPrefixes: (prefixes) => {
      ownPrefixes = prefixes;
    },
    follow: async (url) => (ownPrefixes.some((prefix) => url.startsWith(prefix)) ? receive(url) : open(url)),
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
