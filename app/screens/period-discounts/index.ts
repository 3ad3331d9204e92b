import { lazyScreen } from '../../core/navigation/lazyScreen';

export { DiscountAgreementsStack } from './agreements/DiscountAgreementsStack';
export { StepfareOverviewScreen } from './overview/StepfareOverviewScreen';
export { ReisOverviewScreen, SkyssDiscountOverviewScreen } from './rolling/RollingDiscountOverviewScreen';

export const RepeatSingleTicketPurchaseScreen = lazyScreen(
  () => import('./repeat-single-ticket/RepeatSingleTicketPurchaseScreen'),
  'RepeatSingleTicketPurchaseScreen',
);
