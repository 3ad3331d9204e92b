/** A browser has no hardware back button: its own goes through the page's history, which the navigation follows. */
export function followBackButton(_handler: () => boolean): () => void {
  return () => {};
}
