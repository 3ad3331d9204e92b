import { useAtomValue, useSetAtom } from 'jotai';
import { useCallback } from 'react';
import { useUserProfile } from '../../core/session/loginState';
import { createAtom } from '../../core/state/createAtom';
import { GlobalStateKeys } from '../../core/state/GlobalStateKeys';
import type { Photo } from '../../platform/types';
import type { Trip } from '../../travel/trips/trip';

export type ApplicationType = 'DELAY_OR_CANCELLATION' | 'TRAVEL_CONDITIONS' | 'PAYMENT_PROBLEMS' | 'OTHER';

/** "CANCELLED": the traveller started the journey but gave it up. */
export type DidArriveStatus = 'ARRIVED' | 'NO_TRAVEL' | 'CANCELLED';

export interface ClaimContactInfo {
  firstName: string;
  lastName: string;
  email: string;
}

export interface ForeignAccountDetails {
  /** The traveller's address. */
  address?: string;
  iban?: string;
  bic?: string;
  /** The bank's name and address. */
  bankInfo?: string;
}

/** The answers of a claim. Missing fields haven't been answered. */
export interface CompensationAndDiscountData {
  trip: Trip;
  applicationType: ApplicationType;
  contactInfo: ClaimContactInfo;
  didArriveStatus?: DidArriveStatus | undefined;
  didHaveExpenses?: boolean | undefined;
  images?: Photo[] | undefined;
  description?: string | undefined;
  hasForeignAccount?: boolean;
  accountNumber?: string;
  foreignAccount?: ForeignAccountDetails;
  hasUsedInsurance?: boolean;
}

/** The current claim. It is kept when its screens close, until the next claim starts. */
export const compensationAndDiscountDataAtom = createAtom<CompensationAndDiscountData | null>({
  key: GlobalStateKeys.compensationAndDiscountDataAtom,
  owner: 'traveller',
  default: null,
});

export const useClaim = () => useAtomValue(compensationAndDiscountDataAtom);

type Change = Partial<CompensationAndDiscountData>;

/** Changes some answers of the current claim. Does nothing without one. */
export function useChangeClaim() {
  const setClaim = useSetAtom(compensationAndDiscountDataAtom);
  return useCallback(
    (change: Change | ((claim: CompensationAndDiscountData) => Change)) =>
      setClaim((claim) => claim && { ...claim, ...(typeof change === 'function' ? change(claim) : change) }),
    [setClaim],
  );
}

export function useContactInfoFromProfile(): ClaimContactInfo {
  const [profile] = useUserProfile();
  return {
    firstName: profile?.firstName ?? '',
    lastName: profile?.lastName ?? '',
    email: profile?.email ?? '',
  };
}
