// The screens that load together, when one of them is first opened.
export { DiscountAgreementsStack } from './agreements/DiscountAgreementsStack';
export { StepfareOverviewScreen } from './overview/StepfareOverviewScreen';
export { ReisOverviewScreen, SkyssDiscountOverviewScreen } from './rolling/RollingDiscountOverviewScreen';
