import { getStreetAndNumber, type TaxiAddress } from '../../../travel/taxi/TaxiAddress';

/** The pickup or the destination field. */
export type TaxiField = 'from' | 'to';

/** The content of an address field: an address, or text that still needs a match. */
export type TaxiAddressSelection =
  | { type: 'not-selected-address'; value: string }
  /** `isUserPlace`: chosen as "my position" or a saved place, so its street doesn't count as a recent search. */
  | { type: 'selected-address'; value: TaxiAddress; isUserPlace: boolean };

export const unselected = (value = ''): TaxiAddressSelection => ({ type: 'not-selected-address', value });
export const selected = (value: TaxiAddress, isUserPlace = false): TaxiAddressSelection => ({
  type: 'selected-address',
  value,
  isUserPlace,
});

export const getTextOfSelection = (selection: TaxiAddressSelection): string =>
  selection.type === 'selected-address' ? getStreetAndNumber(selection.value) : selection.value;
