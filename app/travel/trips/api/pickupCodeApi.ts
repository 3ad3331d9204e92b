import type { DecodedValue } from '../../../core/decoding/JsonDecoder';
import { baseFetch } from '../../../core/http/baseFetch';
import { baseFetchGet } from '../../../core/http/typedFetch';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { getUserId } from '../../../core/session/userId';
import { PickupCodeUsageResultDecoder, PreviewPickupCodeResultDecoder } from '../tripDecoders';
import { ticketEndpoints } from './ticketEndpoints';

/** Brings the tickets of an order to this phone. Its id is the code. */
export async function claimPickupCode(code: string): Promise<DecodedValue<typeof PickupCodeUsageResultDecoder>> {
  const answer = await baseFetch(ticketEndpoints.claimPickupCode(getUserId() ?? ''), {
    method: 'POST',
    headers: { Accept: 'application/json' },
    body: JSON.stringify({ code }),
  });
  const result = PickupCodeUsageResultDecoder.decode(answer);
  if (result.isOk) return result.value;
  remoteLogger.error(LogSource.TICKETS, result.error);
  throw new Error(result.error);
}

/** The ticket that a code would give. */
export const previewPickupCode = (code: string): Promise<DecodedValue<typeof PreviewPickupCodeResultDecoder>> =>
  baseFetchGet(ticketEndpoints.pickupCode(getUserId() ?? '', code), PreviewPickupCodeResultDecoder);
