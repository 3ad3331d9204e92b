import moment from 'moment-timezone';
import { useCallback, useEffect, useState } from 'react';
import { useRetry } from '../../../core/remoteData/failedReads';
import { mobileToken } from '../../../platform/mobileToken';
import type { IdTicketContract } from '../../../travel/trips/id-tickets/idTicketContract';
import {
  DEFAULT_TOKEN_CONTEXT_ID,
  followToken,
  getAbtToken,
  handleNativeAbtError,
  tokenClient,
} from '../../../travel/trips/id-tickets/phoneToken';
import { forceReloadActiveTrips } from '../../../travel/trips/trips-state/activeTrips';

type TokenInspectionState = 'loading' | 'running' | 'failed';

const toEncryptedNonce = ({ nonce, validFrom, validTo, version }: IdTicketContract['nonces'][number]) => ({
  nonce,
  validFrom: moment(validFrom).valueOf(),
  validTo: moment(validTo).valueOf(),
  version,
});

/** Milliseconds after which the traveller gets something else to show, though the codes may still come. */
const PATIENCE = 5000;

/** Gives the id of the token to which the codes belong; nothing when the phone has none. */
async function begin(nonces: IdTicketContract['nonces'], isWanted: () => boolean): Promise<string | undefined> {
  const first = await getAbtToken();
  if (!first) return undefined;
  const encryptedNonces = nonces.map(toEncryptedNonce);
  return handleNativeAbtError(async ({ tokenId } = first) => {
    if (isWanted()) {
      await tokenClient?.beginInspection(DEFAULT_TOKEN_CONTEXT_ID, { encryptedNonces, tokenId }, false);
    }
    return tokenId;
  }, first);
}

/** The phone runs one inspection. The next screen's begins before the last screen has gone. */
let newestInspection: object | undefined;

/** Lets the codes run as long as the screen is shown. What fails is tried again when the network returns. */
export function useTokenInspection({ nonces }: IdTicketContract) {
  const [state, setState] = useState<TokenInspectionState>('loading');
  const [attempt, setAttempt] = useState(0);
  const retry = useCallback(() => setAttempt((count) => count + 1), []);

  // The list is a new one after each load, whatever it holds.
  const content = JSON.stringify(nonces);
  // Each attempt begins anew.
  useEffect(() => {
    const own = {};
    newestInspection = own;
    let isShown = true;
    let shownToken: string | undefined;
    let newestToken: string | undefined;
    /** The codes of a token that another has replaced are worth nothing. */
    const retryIfReplaced = () => isShown && shownToken && newestToken && shownToken !== newestToken && retry();
    setState('loading');
    const timer = setTimeout(() => setState('failed'), PATIENCE);
    begin(JSON.parse(content), () => isShown)
      .catch(() => undefined)
      .then((tokenId) => {
        clearTimeout(timer);
        shownToken = tokenId;
        if (isShown) setState(tokenId ? 'running' : 'failed');
        retryIfReplaced();
      });
    const unfollow = followToken((tokenId) => {
      newestToken = tokenId;
      retryIfReplaced();
    });
    return () => {
      isShown = false;
      clearTimeout(timer);
      unfollow();
      if (newestInspection === own) tokenClient?.endInspection(DEFAULT_TOKEN_CONTEXT_ID).catch(() => {});
    };
  }, [content, attempt, retry]);

  useRetry(state === 'failed', retry);

  useEffect(() => mobileToken?.followExhaustedCodes(forceReloadActiveTrips), []);
  return { state, retry };
}
