import { CommonCategoryType, DiscountPassengerCategoryType } from '../../../travel/passengers/PassengerCategory';
import { defaultAdultPassenger } from '../../../travel/passengers/passengerRules';
import { type StepfarePeriod, UserType } from '../../../travel/period-discounts/stepfarePeriod';
import type { NearbyPlace } from '../../../travel/places/selectablePlace';
import type { RebuySingleTicket } from '../../../travel/recent-purchases/rebuySingleTickets';

type Referred = Pick<RebuySingleTicket['from'], 'externalReferences'>;

/** Periods name a stop by its number alone: "337" is "NSR:StopPlace:337". */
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
 * The latest purchase between the stations of a period by whom the period is for, with its discount. The last one may have
 * been without it, or for somebody else: an adult takes their place. Students travel by their age, too, which only a purchase
 * of their own tells. A bicycle of last time isn't bought again, as no page on this way shows it.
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

/** The purchase from the chosen station on. Without a choice it goes the way it went last time. */
export function getStepfareToAndFromBasedOnSelectedTrip(
  selection: string,
  rebuyItem: RebuySingleTicket,
  { fromName, fromCode, toName, toCode }: StepfarePeriod,
): RebuySingleTicket {
  const start = { [fromName]: fromCode, [toName]: toCode }[selection];
  if (start === undefined || isAt(rebuyItem.from, start)) return rebuyItem;
  return { ...rebuyItem, from: rebuyItem.to, to: rebuyItem.from };
}

/** The station of the period that a purchase went from, by its name. */
export const getStartStation = ({ from }: RebuySingleTicket, { fromName, fromCode, toName }: StepfarePeriod): string =>
  isAt(from, fromCode) ? fromName : toName;

/** The station of the period that the traveller is at, by its name. */
export function getStepfareTripBasedOnPosition(
  nearbyPlaces: NearbyPlace[],
  { fromName, toName, toCode }: StepfarePeriod,
  { from, to }: RebuySingleTicket,
): string | undefined {
  const ends = [from, to].map(({ userQuery }) => userQuery.searchTerm);
  const place = nearbyPlaces.find(({ name }) => ends.includes(name));
  return place && (isAt(place, toCode) ? toName : fromName);
}
