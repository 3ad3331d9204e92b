import { createAtom } from '../../core/state/createAtom';

export const PromoCodeStateType = {
  NotApplied: 'NotApplied',
  /** The field is open, but no code is in use yet. */
  Input: 'Input',
  /** The code is sent with every request for prices. */
  Applied: 'Applied',
} as const;

export type PromoCodeStateType = (typeof PromoCodeStateType)[keyof typeof PromoCodeStateType];

export interface PromoCodeState {
  type: PromoCodeStateType;
  promoCode: string;
}

export const noPromoCode: PromoCodeState = { type: PromoCodeStateType.NotApplied, promoCode: '' };

export const promoCodeStateAtom = createAtom<PromoCodeState>({
  key: 'SearchPromoCode',
  owner: 'traveller',
  default: noPromoCode,
});
