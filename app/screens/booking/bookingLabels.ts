import moment from 'moment-timezone';
import type { ComponentType } from 'react';
import { DateFormat, getFormattedDate } from '../../core/formatting/DateFormat';
import { capitalizeFirstLetter } from '../../core/texts/textCase';
import { WaitOutline18Icon, WalkFill18Icon } from '../../design-system/icons';
import { isTavoBus } from '../../travel/legs/isTavoBus';
import { LegMode } from '../../travel/legs/LegMode';
import { getModalityTextOrSubmodeText } from '../../travel/legs/modalityTexts';
import {
  type OriginalItinerary,
  type OriginalLeg,
  OriginalLegMode,
  type PublicTransportOriginalLeg,
} from '../../travel/legs/OriginalItinerary';
import { Submode } from '../../travel/legs/Submode';
import type { ItineraryOffer } from '../../travel/offers/ItineraryOffer';
import type { Journeys } from '../../travel/orders/journeyRecords';
import type { BookingDetails } from '../../travel/orders/orderRecords';
import { getPublicTransportLeg } from '../../travel/orders/segments';
import type { AddonType } from '../../travel/passengers/AddonType';
import { type Party, withoutBicycles } from '../../travel/passengers/Party';
import type { Passenger } from '../../travel/passengers/Passenger';
import { CommonCategoryType } from '../../travel/passengers/PassengerCategory';
import { getAddonDescriptionFromType } from '../../travel/passengers/passengerTexts';
import { VOVAV_ZONE_1 } from '../../travel/period-products/zoneTicketProducts';
import { getFromAndToText } from '../../travel/places/getFromAndToText';
import { getPersonnelTicketHoldersWithContractChoice } from './contract-choice/contractHolders';
import { bookingSummaryTexts } from './summary/bookingSummaryTexts';

type Times = Pick<OriginalItinerary, 'departure' | 'arrival'>;
type WithLegs = Pick<OriginalItinerary, 'legs'>;

export const getAllLegsInOrder = ({ journeys }: Pick<BookingDetails, 'journeys'>): PublicTransportOriginalLeg[] =>
  journeys.flatMap(({ originalItinerary }) => getPublicTransportLeg(originalItinerary));

export const getNumberOfLegs = (order: Pick<BookingDetails, 'journeys'>): number => getAllLegsInOrder(order).length;

export const getDateForItinerary = ({ departure }: Pick<Times, 'departure'>): string =>
  capitalizeFirstLetter(getFormattedDate(moment(departure), DateFormat.WeekdayDate));

export const getDepartureAndArrivalTimeFromItinerary = ({ departure, arrival }: Times): string =>
  [departure, arrival].map((time) => getFormattedDate(moment(time), DateFormat.Time)).join('–');

export function getFromAndToStationFromItinerary(itinerary: WithLegs): string {
  const legs = getPublicTransportLeg(itinerary);
  return getFromAndToText({ from: legs[0]?.from.displayName ?? '', to: legs.at(-1)?.to.displayName ?? '' });
}

/** The means of transport of a leg. Callers add its operator or duration. */
export function getModalityText({ mode, subMode }: Pick<OriginalLeg, 'mode' | 'subMode'>): string {
  switch (subMode === Submode.RAIL_REPLACEMENT_BUS ? subMode : mode) {
    case OriginalLegMode.TRANSFER:
      return bookingSummaryTexts('mode_transfer');
    case OriginalLegMode.WALK:
      return bookingSummaryTexts('mode_walk');
    case OriginalLegMode.UNKNOWN:
      return '';
    default:
      return getModalityTextOrSubmodeText(mode, subMode);
  }
}

export function getNumberOfTransfersString(itinerary: WithLegs): string | undefined {
  const count = getPublicTransportLeg(itinerary).length - 1;
  return count > 0 ? `${count} ${bookingSummaryTexts(count === 1 ? 'transfer' : 'transfers')}` : undefined;
}

/** Bicycles aren't included in tickets for the operator's own buses. */
export const getPartyOnRides = (party: Party, rides: Pick<PublicTransportOriginalLeg, 'operator'>[]): Party =>
  rides.some(({ operator }) => isTavoBus(operator)) ? withoutBicycles(party) : party;

/** The passengers and add-ons in one line. If the order lists no travellers, the number from the search is used. */
export function getPassengerAndAddonText(
  { travellers }: Pick<BookingDetails, 'travellers'>,
  addons: AddonType[] = [],
  numberSearchedFor?: number,
): string {
  const categoryName = travellers?.length === 1 && travellers[0]?.categoryName;
  const passengers = categoryName
    ? `1 ${categoryName.toLowerCase()}`
    : bookingSummaryTexts('number_of_travellers')(travellers?.length || numberSearchedFor || 1);
  const [addon] = addons;
  if (!addon) return passengers;
  const items =
    addons.length === 1
      ? `1 ${getAddonDescriptionFromType(addon).toLowerCase()}`
      : bookingSummaryTexts('number_of_addons')(addons.length);
  return `${passengers}, ${items}`;
}

export const getSelectedItinerary = <Itinerary>(
  itineraries: Itinerary[],
  direction: string,
  isRoundTrip: boolean,
): Itinerary | undefined => itineraries[isRoundTrip && direction !== 'OUTBOUND' ? 1 : 0];

export const getTransferModeIcon = (mode: OriginalLegMode): ComponentType =>
  mode === OriginalLegMode.WALK ? WalkFill18Icon : WaitOutline18Icon;

export const isChildIncludedAsPassenger = (passengers: Passenger[]): boolean =>
  passengers.some(({ categories }) => categories.some(({ type }) => type.includes(CommonCategoryType.Child)));

export const isZoneOneOnly = (journeys: Pick<Journeys, 'segments'>[]): boolean =>
  journeys
    .flatMap(({ segments }) => segments)
    .every(({ priceConfiguration }) => priceConfiguration.summary?.zoneIds?.every((id) => id === VOVAV_ZONE_1));

const getLegsInGroups = ({ segmentOffers }: ItineraryOffer) =>
  segmentOffers.flatMap(({ groups }) => groups).flatMap(({ legsInGroup }) => legsInGroup);

/** Whether an offer leaves the traveller nothing to choose. */
export function hasOnlyOneChoiceForAllLegsOnOffer(offer: ItineraryOffer): boolean {
  const choices = getLegsInGroups(offer).flatMap(({ availableAccommodations }) => availableAccommodations);
  const legs = offer.segmentOffers.flatMap(({ legIds }) => legIds);
  return legs.length > 0 && choices.length === legs.length;
}

/** Whether someone with several contracts is offered a train journey at a discount. */
export function isPersonnelAndHasDiscount(offer: ItineraryOffer, passengers: Passenger[]): boolean {
  const configurations = offer.segmentOffers.flatMap(({ priceConfigurations }) => priceConfigurations);
  return (
    getPersonnelTicketHoldersWithContractChoice(passengers).length > 0 &&
    configurations.some(({ discount, discountInfos }) => (discount ?? null) !== null || discountInfos.length > 0) &&
    getLegsInGroups(offer).some(({ legMetadata }) => legMetadata.mode === LegMode.TRAIN)
  );
}
