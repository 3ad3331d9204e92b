import { notBuilt } from '../../components/notBuilt';

export { DiscountAgreementsStack } from './agreements/DiscountAgreementsStack';
export { StepfareOverviewScreen } from './overview/StepfareOverviewScreen';
export { ReisOverviewScreen, SkyssDiscountOverviewScreen } from './rolling/RollingDiscountOverviewScreen';

export const RepeatSingleTicketPurchaseScreen = notBuilt('RepeatSingleTicketPurchaseScreen');
