import { type ComponentType, lazy, Suspense } from 'react';
import { useLoginState } from '../../../core/session/loginState';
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
  if (!userProfile || !isOutdated) return null;
  return (
    <Suspense fallback={null}>
      <AuthMigrationPrompt key={userProfile.userId} userId={userProfile.userId} />
    </Suspense>
  );
}
