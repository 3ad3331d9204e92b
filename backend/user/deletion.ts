import { ownUserId, type Routes } from '../router.ts';

export const deletionRoutes: Routes = {
  /** Ends the account with its profile; its tokens are worth nothing from then on. */
  'POST /user-data/delete/:userId': (call) => {
    const userId = ownUserId(call);
    const { accounts, profiles } = call.world;
    for (const [email, account] of accounts) {
      if (account.userId !== userId) continue;
      accounts.delete(email);
      accounts.set(`deleted ${userId}`, { ...account, userId: '' }); // ids are counted, so the place stays taken
    }
    profiles.delete(userId);
    return { status: 204 };
  },
};
