import { AppRegion } from '../core/texts/AppRegion';
import type { RebuySingleTicket } from '../travel/recent-purchases/rebuySingleTickets';
import { toPlace } from './plannerService';

const toSearched = (key: string): RebuySingleTicket['from'] => {
  const { name, position, externalReferences } = toPlace(key);
  return { ...position, userQuery: { searchTerm: name }, externalReferences };
};

/** An earlier purchase of a train journey from Oslo to Hamar. */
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
