import { requestAuthorization, requestRefresh } from './identityRequests';

export { requestAuthorization as authorize, requestRefresh as refresh };

/** On phones the identity provider's page lies over the app, which never runs in a window of its own. */
export const completeSignInWindow = (): boolean => false;
