// One piece of code to load: what two pieces share would load with the app itself.
export { CanopySection } from './home/CanopySection';
export { LoyaltyProgramStack } from './LoyaltyProgramStack';
export { PDFView } from './media/PDFView';
export { SmallPlayer } from './media/SmallPlayer';
