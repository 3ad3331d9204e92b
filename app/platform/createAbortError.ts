/** The error of a request that the app itself aborted, named as in browsers. */
export const createAbortError = (): Error => Object.assign(new Error('Aborted'), { name: 'AbortError' });
