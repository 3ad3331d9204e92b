import { useEffect } from 'react';
import { isLoggedInWithB2C } from '../../../core/auth/loginInfo';
import { markLoginOutdated, useUserProfile } from '../../../core/session/loginState';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';

/** Finds out whether the traveller's login predates the identity provider. */
export function useNoticeOutdatedLogin(): void {
  const [userProfile] = useUserProfile();
  useEffect(() => {
    if (!userProfile) return;
    isLoggedInWithB2C().then((hasMoved) => {
      if (!hasMoved) markLoginOutdated(userProfile);
    }, doNothingAndReturnUndefined); // the login can't be read while the phone is locked
  }, [userProfile]);
}
