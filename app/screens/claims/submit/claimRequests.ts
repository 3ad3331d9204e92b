import type { CompensationAndDiscountData, ForeignAccountDetails } from '../claimRecord';

type MapClaim<Request> = (claim: CompensationAndDiscountData, attachments: string[]) => Request;

const createInvalidDataError = () => new Error('Invalid data');

/** The data that every claim needs. Throws if some is missing. */
function getBaseInfo({ trip, contactInfo }: CompensationAndDiscountData) {
  const { orderId, itinerary, buyerUserId } = trip;
  const { firstName, lastName, email } = contactInfo;
  const hasBaseInfo = orderId && itinerary && firstName && lastName && email;
  if (!hasBaseInfo) throw createInvalidDataError();
  return { orderId, itinerary, buyerUserId, person: { firstName, lastName, email } };
}

function requireDescription({ description }: CompensationAndDiscountData): string {
  if (!description) throw createInvalidDataError();
  return description;
}

const joinLines = (...lines: (string | undefined)[]) => lines.filter(Boolean).join('\n');

const mergeExtraAccountInfo = ({ address, bankInfo, bic }: ForeignAccountDetails) => joinLines(address, bankInfo, bic);

function mapToRefundOrCompensation(
  claim: CompensationAndDiscountData,
  attachments: string[],
  answers?: { expenses: boolean; journeyCompleted: boolean },
) {
  const { orderId, itinerary, person } = getBaseInfo(claim);
  const { hasForeignAccount, accountNumber, foreignAccount = {}, description } = claim;
  return {
    ticketId: orderId,
    itineraryId: itinerary.id,
    ...person,
    ...(hasForeignAccount
      ? { iban: foreignAccount.iban, extraAccountInfo: mergeExtraAccountInfo(foreignAccount) }
      : { accountNumber }),
    ...answers,
    attachments,
    attachmentDescription: description || undefined,
    travelInfo: { from: itinerary.from.displayName, to: itinerary.to.displayName },
  };
}

export type ConditionsDuringTravelClaimRequest = ReturnType<typeof mapToRefundOrCompensation>;
export type OtherClaimRequest = ConditionsDuringTravelClaimRequest;
export type DelayOrCancellationClaimRequest = ConditionsDuringTravelClaimRequest & {
  expenses?: boolean;
  journeyCompleted?: boolean;
};

export const mapToDelayOrCancellationClaimRequest: MapClaim<DelayOrCancellationClaimRequest> = (claim, attachments) => {
  if (!claim.didArriveStatus) throw createInvalidDataError();
  return mapToRefundOrCompensation(claim, attachments, {
    expenses: claim.didHaveExpenses === true,
    journeyCompleted: claim.didArriveStatus === 'ARRIVED',
  });
};

export const mapToConditionsDuringTravelClaimRequest: MapClaim<ConditionsDuringTravelClaimRequest> = (
  claim,
  attachments,
) => {
  requireDescription(claim);
  return mapToRefundOrCompensation(claim, attachments);
};

export const mapToOtherClaimRequest: MapClaim<OtherClaimRequest> = mapToConditionsDuringTravelClaimRequest;

/** This request has no field for the IBAN, so it becomes the first line of the account information. */
export const mapToPaymentProblemsClaimRequest = (claim: CompensationAndDiscountData, attachments: string[]) => {
  const { orderId, buyerUserId, person } = getBaseInfo(claim);
  const { hasForeignAccount, accountNumber, foreignAccount = {} } = claim;
  return {
    modality: 'TRAIN',
    topic: 'PAYMENT_TROUBLE',
    referenceCode: orderId,
    subject: 'Betalingsproblemer',
    description: requireDescription(claim),
    attachments,
    customerInfo: { customerNumber: buyerUserId, ...person },
    ...(hasForeignAccount
      ? { extraAccountInfo: joinLines(foreignAccount.iban, mergeExtraAccountInfo(foreignAccount)) }
      : { accountNumber }),
  };
};

export type PaymentProblemsClaimRequest = ReturnType<typeof mapToPaymentProblemsClaimRequest>;
