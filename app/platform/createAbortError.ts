/** What a request that the app itself broke off fails with, as browsers word it. */
export const createAbortError = (): Error => Object.assign(new Error('Aborted'), { name: 'AbortError' });
