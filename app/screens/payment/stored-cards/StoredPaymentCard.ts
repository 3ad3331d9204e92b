import moment from 'moment-timezone';
import type { PaymentAgreement } from '../api/paymentRecords';
import { paymentCardTexts } from './paymentCardTexts';

export interface StoredPaymentCard {
  id: string;
  /** The brand, such as "VISA". */
  cardAssociation: string;
  cardAssociationDisplayName: string;
  maskedIdentifier: string;
  expiryMonth: number;
  expiryYear: number;
  /** A card is good until the end of its month. */
  expired: boolean;
}

export function toStoredPaymentCard(agreement: PaymentAgreement): StoredPaymentCard {
  const { paymentAgreementId, paymentType, maskCardNumber } = agreement;
  const expiryMonth = Number.parseInt(agreement.expiryMonth, 10);
  const expiryYear = Number.parseInt(agreement.expiryYear, 10);
  return {
    id: paymentAgreementId,
    cardAssociation: paymentType,
    cardAssociationDisplayName: paymentType,
    maskedIdentifier: maskCardNumber,
    expiryMonth,
    expiryYear,
    expired: moment().isAfter(moment([expiryYear, expiryMonth - 1]).add(1, 'month')),
  };
}

/** For example "03/2027". */
export const getExpiry = (month: number, year: number): string => `${String(month).padStart(2, '0')}/${year}`;

export const getAccessibleCardInformation = (brand: string, number: string, month: number, year: number): string =>
  `${brand}, ${paymentCardTexts('card_accessibility_hint')} ${number.slice(-4)}. ${paymentCardTexts('expires')} ${getExpiry(month, year)}`;
