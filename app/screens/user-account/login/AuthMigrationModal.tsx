import { type ComponentType, lazy, Suspense, useEffect, useState } from 'react';
import { isLoggedInWithB2C } from '../../../core/auth/loginInfo';
import { useUserId } from '../../../core/session/userIdAtom';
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
  const userId = useUserId();
  const [unmovedUserId, setUnmovedUserId] = useState<string>();
  useEffect(() => {
    if (!userId) return;
    isLoggedInWithB2C().then((hasMoved) => {
      if (!hasMoved) setUnmovedUserId(userId);
    }, doNothingAndReturnUndefined); // the login can't be read while the phone is locked
  }, [userId]);
  if (!userId || unmovedUserId !== userId) return null;
  return (
    <Suspense fallback={null}>
      <AuthMigrationPrompt key={userId} userId={userId} onMoved={() => setUnmovedUserId(undefined)} />
    </Suspense>
  );
}
