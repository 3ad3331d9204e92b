import { lazyScreen } from '../../core/navigation/lazyScreen';

export { useKeepContentOfMember } from './media/useKeepContentOfMember';

const load = () => import('./canopyScreens');

export const LoyaltyProgramStack = lazyScreen(load, 'LoyaltyProgramStack');
export const PDFView = lazyScreen(load, 'PDFView');
