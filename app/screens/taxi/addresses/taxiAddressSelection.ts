import { getStreetAndNumber, type TaxiAddress } from '../../../travel/taxi/TaxiAddress';

/** Which end of the ride a field stands for. */
export type TaxiField = 'from' | 'to';

/** What stands in a field: an address, or a text that is yet to become one. */
export type TaxiAddressSelection =
  | { type: 'not-selected-address'; value: string }
  /** `isUserPlace`: chosen as "my position" or a saved place, so that its street is no search of the traveller's. */
  | { type: 'selected-address'; value: TaxiAddress; isUserPlace: boolean };

export const unselected = (value = ''): TaxiAddressSelection => ({ type: 'not-selected-address', value });
export const selected = (value: TaxiAddress, isUserPlace = false): TaxiAddressSelection => ({
  type: 'selected-address',
  value,
  isUserPlace,
});

export const getTextOfSelection = (selection: TaxiAddressSelection): string =>
  selection.type === 'selected-address' ? getStreetAndNumber(selection.value) : selection.value;
