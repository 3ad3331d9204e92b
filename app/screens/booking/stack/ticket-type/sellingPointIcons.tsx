import type { ReactElement } from 'react';
import {
  BusOutline18Icon,
  CheckmarkOutline18Icon,
  CloseOutline18Icon,
  FamilyOutline18Icon,
  SeatOutline18Icon,
  SleepOutline18Icon,
} from '../../../../design-system/icons';
import { type PriceConfigurationGroup, SellingPointType } from '../../../../travel/offers/SegmentOffers';

type Type = PriceConfigurationGroup['sellingPoint'][number]['type'];

export function getSellingPointGroupIcon(type: Type, isDisabled: boolean): ReactElement {
  switch (type) {
    case SellingPointType.CHANGEABLE:
    case SellingPointType.REFUNDABLE:
      return <CheckmarkOutline18Icon color={isDisabled ? 'dimGrey' : 'pine'} />;
    case SellingPointType.FAMILY_DISCOUNT:
      return <FamilyOutline18Icon color={isDisabled ? 'dimGrey' : 'pine'} />;
    default:
      return <CloseOutline18Icon color={isDisabled ? 'dimGrey' : 'darkGrey'} />;
  }
}

const BEDS = /SLEEP|COUCHETTE|BED/;

export function getAccommodationSellingPointTypeIcon(
  type: string,
  saleSource: PriceConfigurationGroup['saleSource'],
): ReactElement {
  if (BEDS.test(type)) return <SleepOutline18Icon color="darkGrey" />;
  return saleSource === 'TURNIT_OFFER' ? <BusOutline18Icon color="darkGrey" /> : <SeatOutline18Icon color="darkGrey" />;
}
