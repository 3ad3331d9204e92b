/** The operator's own bus companies. */
const TAVO_BUS_OPERATORS: unknown[] = ['QRX:Authority:1', 'QRB:Authority:1', '327'];

/**
 * Just the part of a leg that these checks read, so legs of different shapes can be passed.
 */
interface Operated {
  mode?: string;
  operator?: { id?: string };
}

interface OfferWithOperators {
  segmentOffers: { groups: { legsInGroup: { legMetadata: Operated }[] }[] }[];
}

/**
 * Without an operator the search is for undefined, which isn't in the list, so the answer is
 * false.
 */
export const isTavoBus = (operator?: { id?: string }) => TAVO_BUS_OPERATORS.includes(operator?.id);

/**
 * True for an empty list, as `every` is.
 */
export const isAllLegsTavoBus = (legs: Operated[]) => legs.every(({ operator }) => isTavoBus(operator));

/**
 * Flattens segments into groups and groups into legs; one matching leg is enough, and no legs give
 * false.
 */
export const hasTavoBusOnOffer = ({ segmentOffers }: OfferWithOperators) =>
  segmentOffers
    .flatMap(({ groups }) => groups)
    .flatMap(({ legsInGroup }) => legsInGroup)
    .some(({ legMetadata }) => isTavoBus(legMetadata.operator));

/** Whether a booking is one single ride with one of these companies. */
export const isSingleLegBus = (legs?: { originalLeg: Operated }[]) =>
  legs?.length === 1 && isTavoBus(legs[0]?.originalLeg.operator);
