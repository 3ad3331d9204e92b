import type { TavoError } from '../../../core/http/TavoError';
import { wait } from '../../../core/lifecycle/wait';
import { getPaymentStatus } from '../../../travel/taxi/taxiApi';
import { NOT_STARTED, type TaxiPaymentStatusResponse } from '../../../travel/taxi/taxiPayment';

const PAUSE = 1000;
/** Number of failed requests after which the payment counts as unknown. */
export const TRIES = 4;

/** Rejects without a response. A 404 means that the payment doesn't exist. */
export async function readPaymentStatus(offerId: string): Promise<TaxiPaymentStatusResponse> {
  try {
    return await getPaymentStatus(offerId);
  } catch (error) {
    if ((error as Partial<TavoError> | undefined)?.response?.status === 404) return { status: NOT_STARTED };
    throw error;
  }
}

/** The status of a payment; undefined after several failed attempts. */
export async function askPaymentStatus(offerId: string): Promise<TaxiPaymentStatusResponse | undefined> {
  for (let attempt = 1; attempt <= TRIES; attempt += 1) {
    const answer = await readPaymentStatus(offerId).catch(() => undefined);
    if (answer) return answer;
    if (attempt < TRIES) await wait(PAUSE);
  }
  return undefined;
}
