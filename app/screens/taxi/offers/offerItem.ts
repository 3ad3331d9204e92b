import type { TaxiOffer } from '../../../travel/taxi/taxiOffer';
import { taxiTexts } from '../taxiTexts';
import { taxiOfferTexts } from './taxiOfferTexts';

export interface OfferItemProps {
  offer: TaxiOffer;
  onPress: (offer: TaxiOffer) => void;
  isSelected: boolean;
}

export function getSpokenOffer({ companyDetails, amount }: TaxiOffer, isSelected: boolean): string {
  const label = taxiOfferTexts(isSelected ? 'selected_offer_label_accessible' : 'offer_label_accessible');
  return `${label} ${companyDetails.name}. ${taxiTexts('price_offer_list_accessible')(String(amount))}.`;
}
