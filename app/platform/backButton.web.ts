/** Does nothing: the browser's back button changes the page's history, which the navigation follows. */
export function followBackButton(_handler: () => boolean): () => void {
  return () => {};
}
