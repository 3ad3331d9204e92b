import { ownUserId, type Routes } from '../router.ts';

export const customerSegmentRoutes: Routes = {
  'GET /user/users/:userId/customer-segment': (call) => ({
    json: {
      enturId: `entur-${ownUserId(call)}`,
      isPeriodebillettPendler: false,
      isStepfarePendler: false,
      isOfteReisende: true,
      isAvOgTilReisende: false,
      isKollektivReisende: true,
      isLangturReisende: false,
    },
  }),
};
