type Listener = (url: string) => void;

export interface LinkHub {
  /** Opens an address outside the app. Rejects when nothing on the phone can. */
  open(url: string): Promise<void>;
  /** Tells which links are the app's own. */
  setOwnPrefixes(prefixes: string[]): void;
  /** Hands a link of the app's own to its listeners, without a way through the phone; opens any other outside. */
  follow(url: string): Promise<void>;
  /** Links that come to the app while it runs. */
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
