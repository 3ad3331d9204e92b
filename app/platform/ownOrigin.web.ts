/** App, backend and sign-in page share one origin in a browser. */
export const ownOrigin = window.location.origin;
