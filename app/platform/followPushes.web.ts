/** Local storage key for tests: a text stored here counts once as a tapped push message. */
const PUSH = 'tavo.push';
/** Milliseconds between checks, since a tab gets no event for changes that it makes itself. */
const PERIOD = 250;

export function followPushes(listener: (action: string) => void): () => void {
  const look = () => {
    const action = window.localStorage.getItem(PUSH);
    if (action === null) return;
    window.localStorage.removeItem(PUSH);
    listener(action);
  };
  const timer = setInterval(look, PERIOD);
  look();
  return () => clearInterval(timer);
}
