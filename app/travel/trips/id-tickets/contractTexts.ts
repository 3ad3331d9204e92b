import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { getPriceString } from '../../../core/formatting/money';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { ticketWords } from '../ticketWords';
import { combineZones } from '../validationJourney';
import { isContractActive } from './contractValidity';
import type { IdTicketContract, IdTicketCustomerPurchasePackage } from './idTicketContract';

const text = createTextWithBundle({
  starts: ticketWords.starts,
  valid_until: ticketWords.valid_until,
  expired: ticketWords.expired,
  valid_from_until: {
    no: (start: string, end: string) => `Gyldig fra ${start} til ${end}`,
    sv: (start: string, end: string) => `Giltig från ${start} till ${end}`,
    en: (start: string, end: string) => `Valid from ${start} until ${end}`,
  },
});

/** The values of all packages of a contract, without duplicates. */
const collect = (
  { customerPurchasePackages }: IdTicketContract,
  read: (one: IdTicketCustomerPurchasePackage) => (string | undefined)[],
): string[] => [...new Set(customerPurchasePackages.flatMap(read).filter((found) => found !== undefined))];

export const getZonesOfPackage = ({ validInZones }: IdTicketCustomerPurchasePackage): string =>
  combineZones(validInZones.map(({ description }) => description));

export const getContractZoneText = (contract: IdTicketContract): string =>
  combineZones(collect(contract, ({ validInZones }) => validInZones.map(({ description }) => description)));

export const getContractProductDescription = (contract: IdTicketContract): string =>
  collect(contract, ({ fareProduct }) => [fareProduct.description]).join(', ');

export const getContractUserDescription = (contract: IdTicketContract): string =>
  collect(contract, ({ userProfile }) => [userProfile.description]).join(', ');

export const getContractAdditionalZoneInformation = (contract: IdTicketContract): string =>
  collect(contract, ({ additionalZoneInformation }) => [additionalZoneInformation?.description]).join('\n\n');

export const getContractOperators = ({ customerPurchasePackages }: IdTicketContract) => [
  ...new Map(
    customerPurchasePackages.map(({ operator }) => [
      operator.type,
      { id: operator.type, displayName: operator.description },
    ]),
  ).values(),
];

/** In kroner, without the currency. */
export function getContractTotalPrice({ customerPurchasePackages }: IdTicketContract): string {
  const kroner = customerPurchasePackages.reduce((sum, { price }) => sum + price, 0);
  return getPriceString({ value: Math.round(kroner * 100), currency: 'NOK' }, false);
}

export function getContractValidityText(contract: IdTicketContract): string {
  const format = (time: string) => getFormattedDate(moment(time), DateFormat.DateMonthYearTime);
  if (!isContractActive(contract)) return text('expired');
  if (moment(contract.startDateTime).isAfter(moment())) return `${text('starts')} ${format(contract.startDateTime)}`;
  return `${text('valid_until')} ${format(contract.endDateTime)}`;
}

export function getContractValidityLongText({ startDateTime, endDateTime }: IdTicketContract): string {
  const format = (time: string) => getFormattedDate(moment(time), DateFormat.DateMonthYearTime).replace(' ', '\u00A0'); // day and month stay together
  return text('valid_from_until')(format(startDateTime), format(endDateTime));
}
