import { isUsingEnglishLanguage } from '../../../core/texts/currentLanguage';
import { conditionsPages } from '../../../platform/buildSettings';
import type { BookingDetails } from '../../../travel/orders/orderRecords';

/** The page with the conditions of an order, in the app's language. The Norwegian pages serve Swedish travellers too. */
export function getConditionsLink(operators: string[] | undefined, isTavoBus: boolean): string {
  const language = isUsingEnglishLanguage() ? 'en' : 'no';
  if (isTavoBus) return conditionsPages.tavoBus[language];
  if (operators?.includes('GOAHEAD')) return conditionsPages.goAhead;
  if (operators?.includes('Vovav')) return conditionsPages.vovav[language];
  return conditionsPages.general[language];
}

/** The codes of the operators whose tickets an order holds; the conditions spell one of them in another way. */
export const getOperatorCodes = ({
  journeys,
  periodTickets = [],
}: Pick<BookingDetails, 'journeys'> & Partial<Pick<BookingDetails, 'periodTickets'>>): string[] =>
  [
    ...journeys
      .flatMap(({ segments }) => segments)
      .flatMap(({ priceConfiguration }) => priceConfiguration.authorities ?? []),
    ...periodTickets.flatMap(({ operator }) => operator ?? []),
  ].map((code) => (code === 'VOVAV' ? 'Vovav' : code));
