import { createAtom } from '../state/createAtom';
import { GlobalStateKeys } from '../state/GlobalStateKeys';

/** Whether the onboarding for new travellers may be showing in this run. True until it is known that it isn't. */
export const newUserOnboardingIsVisibleAtom = createAtom({
  key: GlobalStateKeys.NewUserOnboardingIsVisible,
  owner: 'phone',
  default: true,
});
