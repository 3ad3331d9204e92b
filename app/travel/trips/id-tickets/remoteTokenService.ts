import { type Decoder, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { baseFetch } from '../../../core/http/baseFetch';
import { decodeAndLogErrors } from '../../../core/http/typedFetch';
import { urlPath } from '../../../core/http/urlPath';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { buildSettings } from '../../../platform/buildSettings';
import { mobileToken } from '../../../platform/mobileToken';
import type { PendingMobileToken, Reattestation, RemoteTokenService } from '../../../platform/mobileTokenTypes';
import { reattestationToHeaders, recoverToken } from './recoverToken';

const { object, string } = JsonDecoder;

const PendingTokenDetailsDecoder = object(
  { tokenId: string, initializationData: string },
  'PendingTokenDetailsDecoder',
);
const ActiveTokenDetailsDecoder = object(
  { activeTokenDetails: object({ tokenId: string, tokenDetails: string }, 'ActiveTokenDetailsInnerDecoder') },
  'ActiveTokenDetailsDecoder',
).map(({ activeTokenDetails }) => activeTokenDetails);

export const idTicketService = `${buildSettings.BASE_URL}/id-ticket/app`;

interface Signed {
  secureContainer?: string;
  ofClient?: Reattestation | undefined;
  ofRetry?: Reattestation | undefined;
  headers?: Record<string, string>;
  body?: PendingMobileToken;
}

async function call<Value>(
  method: string,
  url: string,
  decoder: Decoder<Value>,
  { secureContainer, ofClient, ofRetry, headers, body }: Signed,
): Promise<Value> {
  const json = await baseFetch(url, {
    method,
    body: body && JSON.stringify(body),
    headers: {
      ...headers,
      ...(secureContainer && { 'x-signed-token': secureContainer }),
      ...reattestationToHeaders(ofClient, ofRetry),
    },
  });
  return decodeAndLogErrors(json, decoder);
}

/** The test environment "test1" has no real phones; elsewhere the phone is asked. */
const isSimulator = async () => buildSettings.ENV === 'test1' || ((await mobileToken?.isEmulator()) ?? false);

/** Logs only the token's id, because attestations and signatures are as secret as the token. */
const logStep = (step: string, { tokenId }: { tokenId: string }) =>
  remoteLogger.info(LogSource.ID_TICKET, `${step}, tokenId: ${tokenId}`);

/** The requests that the token client makes while it creates or renews a token. */
export const createRemoteTokenService = (): RemoteTokenService => ({
  initiateNewMobileToken: () =>
    recoverToken(async () => {
      const headers = { 'x-simulator': JSON.stringify(await isSimulator()) };
      return call('POST', `${idTicketService}/tokens`, PendingTokenDetailsDecoder, { headers });
    }, undefined),

  activateNewMobileToken: (pendingToken) =>
    recoverToken(() => {
      logStep('Activate New Mobile Token', pendingToken);
      const url = urlPath`${idTicketService}/tokens/${pendingToken.tokenId}/complete`;
      return call('POST', url, ActiveTokenDetailsDecoder, { body: pendingToken });
    }, pendingToken),

  initiateMobileTokenRenewal: (token, secureContainer, _correlationId, ofClient) =>
    recoverToken((_token, ofRetry) => {
      logStep('Initiate Mobile Token Renewal', token);
      const url = urlPath`${idTicketService}/tokens/${token.tokenId}/renew`;
      return call('POST', url, PendingTokenDetailsDecoder, { secureContainer, ofClient, ofRetry });
    }, token),

  completeMobileTokenRenewal: (pendingToken, secureContainer, token, _correlationId, ofClient) =>
    recoverToken((_token, ofRetry) => {
      logStep('Complete Mobile Token Renewal', pendingToken);
      const url = urlPath`${idTicketService}/tokens/${pendingToken.tokenId}/renew/complete`;
      return call('POST', url, ActiveTokenDetailsDecoder, { secureContainer, ofClient, ofRetry, body: pendingToken });
    }, token),

  getMobileTokenDetails: (token, secureContainer, _correlationId, ofClient) =>
    recoverToken((_token, ofRetry) => {
      const url = urlPath`${idTicketService}/tokens/${token.tokenId}`;
      return call('GET', url, ActiveTokenDetailsDecoder, { secureContainer, ofClient, ofRetry });
    }, token),
});
