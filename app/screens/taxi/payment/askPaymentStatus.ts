import type { TavoError } from '../../../core/http/TavoError';
import { inTime } from '../../../core/lifecycle/inTime';
import { wait } from '../../../core/lifecycle/wait';
import { getPaymentStatus } from '../../../travel/taxi/taxiApi';
import { NOT_STARTED, type TaxiPaymentStatusResponse } from '../../../travel/taxi/taxiPayment';

/** Milliseconds after which an answer counts as lost. */
const PATIENCE = 10_000;
const PAUSE = 1000;
/** After so many questions without an answer nobody knows whether a taxi is ordered. */
export const TRIES = 4;

/** Rejects without an answer. That there is no such payment is one, too. */
export async function readPaymentStatus(offerId: string): Promise<TaxiPaymentStatusResponse> {
  try {
    const answer = await inTime(getPaymentStatus(offerId), PATIENCE);
    if (answer) return answer;
  } catch (error) {
    if ((error as Partial<TavoError> | undefined)?.response?.status === 404) return { status: NOT_STARTED };
    throw error;
  }
  throw new Error('There is no answer about the payment');
}

/** How a payment stands, or nothing when nobody can tell. */
export async function askPaymentStatus(offerId: string): Promise<TaxiPaymentStatusResponse | undefined> {
  for (let attempt = 1; attempt <= TRIES; attempt += 1) {
    const answer = await readPaymentStatus(offerId).catch(() => undefined);
    if (answer) return answer;
    if (attempt < TRIES) await wait(PAUSE);
  }
  return undefined;
}
