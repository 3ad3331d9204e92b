import { createAtom } from '../state/createAtom';
import { GlobalStateKeys } from '../state/GlobalStateKeys';

/** Whether the app may be explaining itself to a new traveller in this run. True until it is known that it isn't. */
export const newUserOnboardingIsVisibleAtom = createAtom({
  key: GlobalStateKeys.NewUserOnboardingIsVisible,
  owner: 'phone',
  default: true,
});
