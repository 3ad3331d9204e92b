import { baseFetch } from '../../../core/http/baseFetch';
import { buildSettings } from '../../../platform/buildSettings';
import { createAbortError } from '../../../platform/createAbortError';
import type { ApplicationType, CompensationAndDiscountData } from '../claimRecord';
import {
  mapToConditionsDuringTravelClaimRequest,
  mapToDelayOrCancellationClaimRequest,
  mapToOtherClaimRequest,
  mapToPaymentProblemsClaimRequest,
} from './claimRequests';
import { uploadImages } from './uploadImages';

/** Undefined if the backend accepts the claim without a case number. */
type ClaimAnswer = { caseNumber?: string } | undefined;

interface Sending {
  /** Aborts the uploads. The claim itself can't be aborted. */
  signal?: AbortSignal;
  /** Called when the photos are uploaded and the claim is about to be sent. */
  onPost?: () => void;
}

type Submit = (claim: CompensationAndDiscountData, sending?: Sending) => Promise<ClaimAnswer>;

const CASES = `${buildSettings.BASE_URL}/form/case`;

const createSubmit =
  (path: string, mapToRequest: (claim: CompensationAndDiscountData, attachments: string[]) => object): Submit =>
  async (claim, { signal, onPost } = {}) => {
    const attachments = await uploadImages(claim.images ?? [], signal);
    const request = mapToRequest(claim, attachments);
    if (signal?.aborted) throw createAbortError();
    onPost?.();
    return baseFetch(`${CASES}/${path}`, {
      method: 'POST',
      body: JSON.stringify(request),
      headers: { Accept: 'application/json' },
      patience: 60_000,
    }) as Promise<ClaimAnswer>;
  };

export const submitDelayOrCancellationClaim = createSubmit(
  'refundOrCompensation/delayOrCancellation',
  mapToDelayOrCancellationClaimRequest,
);
export const submitConditionsDuringTravelClaim = createSubmit(
  'refundOrCompensation/conditionsDuringTravel',
  mapToConditionsDuringTravelClaimRequest,
);
export const submitOtherClaim = createSubmit('refundOrCompensation/other', mapToOtherClaimRequest);
export const submitPaymentProblemsClaim = createSubmit('paymentTrouble', mapToPaymentProblemsClaimRequest);

const operations: Record<ApplicationType, Submit> = {
  DELAY_OR_CANCELLATION: submitDelayOrCancellationClaim,
  TRAVEL_CONDITIONS: submitConditionsDuringTravelClaim,
  PAYMENT_PROBLEMS: submitPaymentProblemsClaim,
  OTHER: submitOtherClaim,
};

/** Uploads the photos, then sends the claim. */
export const submitClaim: Submit = (claim, sending) => operations[claim.applicationType](claim, sending);
