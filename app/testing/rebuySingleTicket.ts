import { AppRegion } from '../core/texts/AppRegion';
import type { RebuySingleTicket } from '../travel/recent-purchases/rebuySingleTickets';
import { toPlace } from './plannerService';

const toSearched = (key: string): RebuySingleTicket['from'] => {
  const { name, position, externalReferences } = toPlace(key);
  return { ...position, userQuery: { searchTerm: name }, externalReferences };
};

/** A train from Oslo to Hamar that was bought before. */
export const rebuySingleTicket: RebuySingleTicket = {
  id: '1',
  from: toSearched('OSL'),
  to: toSearched('HAM'),
  passengers: [{ id: 'kari', categories: [] }],
  region: AppRegion.Norway,
  mode: 'TRAIN',
  wasLadderfarePurchase: false,
  timeOfPurchase: '',
  numberOfBuys: 3,
};
