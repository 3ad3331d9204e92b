import moment, { type Moment } from 'moment-timezone';
import type { LocalOperatorPlace } from '../../travel/orders/LocalOperatorPlace';
import type { AvailableViaZone } from '../../travel/period-products/AvailableViaZone';
import { fetchLocalOperatorExtraZonesProducts } from '../../travel/period-products/zoneTicketApi';
import { useProductSearch } from '../period-purchase/search/useProductSearch';
import { extraZonesProductsTexts } from './extraZonesTexts';

/** The products that extend the traveller's season tickets for this journey. */
export const useExtraZonesProducts = (
  setAvailableViaZones: (zones: AvailableViaZone[] | undefined) => void,
  selectedViaZoneIds: string[],
  /** Undefined means now. */
  validFrom: Moment | undefined,
  from: LocalOperatorPlace | undefined,
  to: LocalOperatorPlace | undefined,
) =>
  useProductSearch({
    query: from && to && JSON.stringify({ from, to, selectedViaZoneIds, validFrom }),
    async search() {
      if (!from || !to) throw new Error('There is nothing to search for');
      return fetchLocalOperatorExtraZonesProducts(from, to, selectedViaZoneIds, validFrom ?? moment());
    },
    noProductsText: extraZonesProductsTexts('no_tickets_found'),
    onAnswer: ({ availableViaZones }) => setAvailableViaZones(availableViaZones),
  });
