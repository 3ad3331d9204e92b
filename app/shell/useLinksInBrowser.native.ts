/** Nothing to do: on phones the navigation follows links by itself. */
export function useLinksInBrowser(_linking: unknown): void {}
