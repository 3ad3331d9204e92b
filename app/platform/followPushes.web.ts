/** A text under this key of the local storage is a push message that the traveller taps, once. */
const PUSH = 'tavo.push';
/** Milliseconds between two looks: a page isn't told of what is stored in its own tab. */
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
