// One bundle: if these screens loaded separately, their large shared code would load at start-up.
export { AbtScreen } from './developer/AbtScreen';
export { IdTicketInspectionScreen } from './id-ticket/IdTicketInspectionScreen';
export { TicketInspectionContainer } from './older-ticket/TicketInspectionContainer';
export { TicketInspectionScreen } from './TicketInspectionScreen';
