import { notBuilt } from '../../../../components/notBuilt';

export const PersonnelTicketScreen = notBuilt('PersonnelTicketScreen');
