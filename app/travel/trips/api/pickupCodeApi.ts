import type { DecodedValue, Decoder } from '../../../core/decoding/JsonDecoder';
import { baseFetch, type RequestOptions } from '../../../core/http/baseFetch';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { getUserId } from '../../../core/session/userId';
import { PickupCodeUsageResultDecoder, PreviewPickupCodeResultDecoder } from '../tripDecoders';
import { ticketEndpoints } from './ticketEndpoints';

async function fetchDecoded<Value>(url: string, decoder: Decoder<Value>, options?: RequestOptions): Promise<Value> {
  const result = decoder.decode(await baseFetch(url, { ...options, headers: { Accept: 'application/json' } }));
  if (result.isOk) return result.value;
  remoteLogger.error(LogSource.TICKETS, result.error);
  throw new Error(result.error);
}

/** Moves the tickets of an order to this phone. The code is the order's id. */
export const claimPickupCode = (code: string): Promise<DecodedValue<typeof PickupCodeUsageResultDecoder>> =>
  fetchDecoded(ticketEndpoints.claimPickupCode(getUserId() ?? ''), PickupCodeUsageResultDecoder, {
    method: 'POST',
    body: JSON.stringify({ code }),
  });

/** The ticket behind a code, without claiming it. */
export const previewPickupCode = (code: string): Promise<DecodedValue<typeof PreviewPickupCodeResultDecoder>> =>
  fetchDecoded(ticketEndpoints.pickupCode(getUserId() ?? '', code), PreviewPickupCodeResultDecoder);
