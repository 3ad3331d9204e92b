/** The prompt to sign in again after the accounts have moved. No account is waiting for such a move. */
export const AuthMigrationModal = () => null;
