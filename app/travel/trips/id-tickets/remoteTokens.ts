import { JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { baseFetch } from '../../../core/http/baseFetch';
import { decodeAndLogErrors } from '../../../core/http/typedFetch';
import { createSameTravellerCheck } from '../../../core/session/createSameTravellerCheck';
import type { MobileToken, Reattestation, TokenAction } from '../../../platform/mobileTokenTypes';
import { unlessHanging } from '../../../platform/unlessHanging';
import { getClient, handleRemoteAbtError } from './phoneToken';
import { reattestationToHeaders } from './recoverToken';
import { idTicketService } from './remoteTokenService';

const { array, boolean, object, string } = JsonDecoder;

const GetTokensResponseDecoder = array(
  object(
    { tokenId: string, canBeInspected: boolean, validityEnd: string, validityStart: string, belongsToDevice: string },
    'TokenResponseDecoder',
  ),
  'GetTokensResponseDecoder',
);

/** Signs each attempt with the current token. Throws if the traveller has changed since the first attempt. */
export function getSigned(path: string, action: TokenAction, first: MobileToken): Promise<unknown> {
  const isStillThere = createSameTravellerCheck();
  const send = async (token = first, reattestation?: Reattestation) => {
    const signing = getClient().encodeAsSecureContainer(token, [], [action], false);
    const secureContainer = await unlessHanging(signing, 'The phone does not sign');
    if (!isStillThere()) throw new Error('The traveller has changed');
    const headers = { 'x-signed-token': secureContainer, ...reattestationToHeaders(undefined, reattestation) };
    return baseFetch(`${idTicketService}${path}`, { method: 'GET', headers });
  };
  return handleRemoteAbtError(send, first);
}

/** All of the traveller's tokens that the backend knows; empty if the request fails. */
export const listRemoteTokens = (token: MobileToken) =>
  getSigned('/tokens', 'travelCard', token)
    .then((json) => decodeAndLogErrors(json, GetTokensResponseDecoder))
    .catch(() => []);

/** Removes the traveller's tokens on all phones. */
export async function removeAllTokens(): Promise<void> {
  const remove = () => baseFetch(`${idTicketService}/tokens`, { method: 'DELETE' });
  await handleRemoteAbtError(remove, undefined);
}
