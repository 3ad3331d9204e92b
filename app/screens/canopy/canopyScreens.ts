// One bundle for all these exports, because code shared between bundles would load at start-up.
export { CanopySection } from './home/CanopySection';
export { LoyaltyProgramStack } from './LoyaltyProgramStack';
export { PDFView } from './media/PDFView';
export { SmallPlayer } from './media/SmallPlayer';
