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

/** After this many milliseconds a fallback is shown, but the codes may still arrive. */
const PATIENCE = 5000;

/** Starts the inspection and resolves to the id of its token; undefined if the phone has no token. */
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

/** The phone can run only one inspection. The next screen starts its own before the last one has closed. */
let newestInspection: object | undefined;

/** Keeps the codes running while the screen is shown. Retries after a failure when the network returns. */
export function useTokenInspection({ nonces }: IdTicketContract) {
  const [state, setState] = useState<TokenInspectionState>('loading');
  const [attempt, setAttempt] = useState(0);
  const retry = useCallback(() => setAttempt((count) => count + 1), []);

  // Compared as text, because each load creates a new list.
  const content = JSON.stringify(nonces);
  // Each attempt restarts the inspection.
  useEffect(() => {
    const own = {};
    newestInspection = own;
    let isShown = true;
    let shownToken: string | undefined;
    let newestToken: string | undefined;
    /** Codes are invalid once their token has been replaced. */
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
