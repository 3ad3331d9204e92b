import { lazyScreen } from '../../core/navigation/lazyScreen';

const load = () => import('./discountScreens');

export const DiscountAgreementsStack = lazyScreen(load, 'DiscountAgreementsStack');
export const StepfareOverviewScreen = lazyScreen(load, 'StepfareOverviewScreen');
export const ReisOverviewScreen = lazyScreen(load, 'ReisOverviewScreen');
export const SkyssDiscountOverviewScreen = lazyScreen(load, 'SkyssDiscountOverviewScreen');
export const RepeatSingleTicketPurchaseScreen = lazyScreen(
  () => import('./repeat-single-ticket/RepeatSingleTicketPurchaseScreen'),
  'RepeatSingleTicketPurchaseScreen',
);
