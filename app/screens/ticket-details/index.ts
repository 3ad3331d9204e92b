import { notBuilt } from '../../components/notBuilt';

export const TicketsStack = notBuilt('TicketsStack');
