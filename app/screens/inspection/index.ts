import { lazyScreen } from '../../core/navigation/lazyScreen';

export { useHasInspectionButton } from './entry/useHasInspectionButton';
export { preloadOlderTicketSheet } from './older-ticket/OlderTicketSheet';

const loadScreens = () => import('./inspectionScreens');
export const TicketInspectionScreen = lazyScreen(loadScreens, 'TicketInspectionScreen');
export const AbtScreen = lazyScreen(loadScreens, 'AbtScreen');
export const IdTicketInspectionScreen = lazyScreen(loadScreens, 'IdTicketInspectionScreen');
