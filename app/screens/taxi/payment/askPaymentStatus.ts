import type { TavoError } from '../../../core/http/TavoError';
import { wait } from '../../../core/lifecycle/wait';
import { getPaymentStatus } from '../../../travel/taxi/taxiApi';
import { NOT_STARTED, type TaxiPaymentStatusResponse } from '../../../travel/taxi/taxiPayment';

const PAUSE = 1000;
/** After so many questions without an answer nobody knows whether a taxi is ordered. */
export const TRIES = 4;

/** Rejects without an answer. That there is no such payment is one, too. */
export async function readPaymentStatus(offerId: string): Promise<TaxiPaymentStatusResponse> {
  try {
    return await getPaymentStatus(offerId);
  } catch (error) {
    if ((error as Partial<TavoError> | undefined)?.response?.status === 404) return { status: NOT_STARTED };
    throw error;
  }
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
