// One piece of code to load: what draws the codes is large, and apart from each other these would keep it in the part
// that every start loads.
export { AbtScreen } from './developer/AbtScreen';
export { IdTicketInspectionScreen } from './id-ticket/IdTicketInspectionScreen';
export { TicketInspectionContainer } from './older-ticket/TicketInspectionContainer';
export { TicketInspectionScreen } from './TicketInspectionScreen';
