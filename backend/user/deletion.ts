import { ownUserId, type Routes } from '../router.ts';

export const deletionRoutes: Routes = {
  /** Deletes the account and its profile. Its tokens become invalid. */
  'POST /user-data/delete/:userId': (call) => {
    const userId = ownUserId(call);
    const { accounts, profiles } = call.world;
    for (const [email, account] of accounts) {
      if (account.userId !== userId) continue;
      accounts.delete(email);
      accounts.set(`deleted ${userId}`, { ...account, userId: '' }); // new ids are made from the count
    }
    profiles.delete(userId);
    return { status: 204 };
  },
};
