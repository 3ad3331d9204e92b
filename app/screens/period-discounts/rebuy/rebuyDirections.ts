import { CommonCategoryType, DiscountPassengerCategoryType } from '../../../travel/passengers/PassengerCategory';
import { defaultAdultPassenger } from '../../../travel/passengers/passengerRules';
import { type StepfarePeriod, UserType } from '../../../travel/period-discounts/stepfarePeriod';
import type { NearbyPlace } from '../../../travel/places/selectablePlace';
import type { RebuySingleTicket } from '../../../travel/recent-purchases/rebuySingleTickets';

type Referred = Pick<RebuySingleTicket['from'], 'externalReferences'>;

/** Periods only store a stop's number, such as "337" for "NSR:StopPlace:337". */
const getNumber = (code: string): string => /\d+$/.exec(code)?.[0] ?? code;

const isAt = ({ externalReferences }: Referred, code: string): boolean =>
  externalReferences.some(({ id }) => getNumber(id) === getNumber(code));

/** The latest purchase between two stations, in either direction. */
export const getSavedRebuyStepfareTicket = (
  rebuyItems: RebuySingleTicket[],
  codeA: string,
  codeB: string,
): RebuySingleTicket | undefined =>
  rebuyItems.find(({ from, to }) => [from, to].every((place) => isAt(place, codeA) || isAt(place, codeB)));

const categoriesOfHolders = {
  [UserType.ADULT]: CommonCategoryType.Adult,
  [UserType.STUDENT]: DiscountPassengerCategoryType.Student,
};

/**
 * The latest purchase between a period's stations, for its type of passenger. Adults can reuse a purchase for others.
 * Students can't, because only their own tells their age. Drops bicycles, which no screen here shows.
 */
export function getRebuyTicketForHolder(
  rebuyItems: RebuySingleTicket[],
  { userType, fromCode, toCode }: StepfarePeriod,
): RebuySingleTicket | undefined {
  const isForHolder = ({ passengers }: RebuySingleTicket) =>
    passengers.every(({ categories: [category] }) => category?.type === categoriesOfHolders[userType]);
  const own = getSavedRebuyStepfareTicket(rebuyItems.filter(isForHolder), fromCode, toCode);
  const last = own ?? (userType === UserType.ADULT && getSavedRebuyStepfareTicket(rebuyItems, fromCode, toCode));
  if (!last) return undefined;
  const passengers = own?.passengers ?? [defaultAdultPassenger];
  return { ...last, passengers, addons: undefined, wasLadderfarePurchase: true };
}

/** Turns the purchase around if it doesn't start at the selected station. */
export function getStepfareToAndFromBasedOnSelectedTrip(
  selection: string,
  rebuyItem: RebuySingleTicket,
  { fromName, fromCode, toName, toCode }: StepfarePeriod,
): RebuySingleTicket {
  const start = { [fromName]: fromCode, [toName]: toCode }[selection];
  if (start === undefined || isAt(rebuyItem.from, start)) return rebuyItem;
  return { ...rebuyItem, from: rebuyItem.to, to: rebuyItem.from };
}

/** The name of the period's station where a purchase started. */
export const getStartStation = ({ from }: RebuySingleTicket, { fromName, fromCode, toName }: StepfarePeriod): string =>
  isAt(from, fromCode) ? fromName : toName;

/** The name of the period's station that is near the traveller. */
export function getStepfareTripBasedOnPosition(
  nearbyPlaces: NearbyPlace[],
  { fromName, toName, toCode }: StepfarePeriod,
  { from, to }: RebuySingleTicket,
): string | undefined {
  const ends = [from, to].map(({ userQuery }) => userQuery.searchTerm);
  const place = nearbyPlaces.find(({ name }) => ends.includes(name));
  return place && (isAt(place, toCode) ? toName : fromName);
}
