import { lazyScreen } from '../../core/navigation/lazyScreen';

export { useDeleteDownloadsOfOthers } from './media/useDeleteDownloadsOfOthers';

const load = () => import('./canopyScreens');

export const LoyaltyProgramStack = lazyScreen(load, 'LoyaltyProgramStack');
export const PDFView = lazyScreen(load, 'PDFView');
