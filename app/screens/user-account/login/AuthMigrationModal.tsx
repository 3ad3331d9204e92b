import { type ComponentType, lazy, Suspense, useEffect } from 'react';
import { isLoggedInWithB2C } from '../../../core/auth/loginInfo';
import { markLoginOutdated, useLoginState } from '../../../core/session/loginState';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import type { AuthMigrationPromptProps } from './AuthMigrationPrompt';

/** If its code can't be loaded, the question waits until the next start. */
const AuthMigrationPrompt = lazy(
  async (): Promise<{ default: ComponentType<AuthMigrationPromptProps> }> => ({
    default: await import('./AuthMigrationPrompt').then(
      (file) => file.AuthMigrationPrompt,
      () => () => null,
    ),
  }),
);

/**
 * Asks travellers to sign in again if their login predates the identity provider. The app knows who they are, but the
 * backend needs a new token.
 */
export function AuthMigrationModal() {
  const [{ userProfile, isOutdated = false }] = useLoginState();
  useEffect(() => {
    if (!userProfile) return;
    isLoggedInWithB2C().then((hasMoved) => {
      if (!hasMoved) markLoginOutdated(userProfile);
    }, doNothingAndReturnUndefined); // the login can't be read while the phone is locked
  }, [userProfile]);
  if (!userProfile || !isOutdated) return null;
  return (
    <Suspense fallback={null}>
      <AuthMigrationPrompt key={userProfile.userId} userId={userProfile.userId} />
    </Suspense>
  );
}
