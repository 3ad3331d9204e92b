import { notBuilt } from '../../components/notBuilt';

export const RepeatSingleTicketPurchaseScreen = notBuilt('RepeatSingleTicketPurchaseScreen');
export const DiscountAgreementsStack = notBuilt('DiscountAgreementsStack');
export const StepfareOverviewScreen = notBuilt('StepfareOverviewScreen');
export const ReisOverviewScreen = notBuilt('ReisOverviewScreen');
export const SkyssDiscountOverviewScreen = notBuilt('SkyssDiscountOverviewScreen');
