import { notBuilt } from '../../components/notBuilt';

export const TicketInspectionScreen = notBuilt('TicketInspectionScreen');
export const IdTicketInspectionScreen = notBuilt('IdTicketInspectionScreen');
