import { type ComponentType, lazy, Suspense, useEffect, useState } from 'react';
import { isLoggedInWithB2C } from '../../../core/auth/loginInfo';
import { useUserId } from '../../../core/session/userIdAtom';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import type { AuthMigrationPromptProps } from './AuthMigrationPrompt';

/** Without its code, the question waits for the next start. */
const AuthMigrationPrompt = lazy(
  async (): Promise<{ default: ComponentType<AuthMigrationPromptProps> }> => ({
    default: await import('./AuthMigrationPrompt').then(
      (file) => file.AuthMigrationPrompt,
      () => () => null,
    ),
  }),
);

/**
 * Asks travellers to sign in again whose login is from before the accounts moved to the identity provider: the app knows
 * who they are, but has no token that the backend would take.
 */
export function AuthMigrationModal() {
  const userId = useUserId();
  const [unmovedUserId, setUnmovedUserId] = useState<string>();
  useEffect(() => {
    if (!userId) return;
    isLoggedInWithB2C().then((hasMoved) => {
      if (!hasMoved) setUnmovedUserId(userId);
    }, doNothingAndReturnUndefined); // a locked phone doesn't tell
  }, [userId]);
  if (!userId || unmovedUserId !== userId) return null;
  return (
    <Suspense fallback={null}>
      <AuthMigrationPrompt key={userId} userId={userId} onMoved={() => setUnmovedUserId(undefined)} />
    </Suspense>
  );
}
