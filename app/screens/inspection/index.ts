import { notBuilt } from '../../components/notBuilt';
import { lazyScreen } from '../../core/navigation/lazyScreen';

export { useHasInspectionButton } from './entry/useHasInspectionButton';

export const TicketInspectionScreen = lazyScreen(() => import('./TicketInspectionScreen'), 'TicketInspectionScreen');
export const IdTicketInspectionScreen = notBuilt('IdTicketInspectionScreen');
