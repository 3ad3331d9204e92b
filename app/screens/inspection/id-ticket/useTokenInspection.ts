import { useCallback, useEffect, useState } from 'react';
import { useHasInternet } from '../../../core/lifecycle/networkState';
import { mobileToken } from '../../../platform/mobileToken';
import type { IdTicketContract } from '../../../travel/trips/id-tickets/idTicketContract';
import { DEFAULT_TOKEN_CONTEXT_ID, getAbtToken, tokenClient } from '../../../travel/trips/id-tickets/phoneToken';
import { forceReloadActiveTrips } from '../../../travel/trips/trips-state/activeTrips';

type TokenInspectionState = 'loading' | 'running' | 'failed';

const toEncryptedNonce = ({ nonce, validFrom, validTo, version }: IdTicketContract['nonces'][number]) => ({
  nonce,
  validFrom: Date.parse(validFrom),
  validTo: Date.parse(validTo),
  version,
});

/** Gives false when the phone has no token to inspect. */
async function begin(nonces: IdTicketContract['nonces'], isWanted: () => boolean): Promise<boolean> {
  const token = await getAbtToken();
  if (!token || !tokenClient) return false;
  if (!isWanted()) return true;
  const encryptedNonces = nonces.map(toEncryptedNonce);
  await tokenClient.beginInspection(DEFAULT_TOKEN_CONTEXT_ID, { encryptedNonces, tokenId: token.tokenId }, false);
  return true;
}

/** Lets the codes run as long as the screen is shown. What fails is tried again when the network returns. */
export function useTokenInspection({ nonces }: IdTicketContract) {
  const [state, setState] = useState<TokenInspectionState>('loading');
  const [attempt, setAttempt] = useState(0);
  const retry = useCallback(() => setAttempt((count) => count + 1), []);
  const hasInternet = useHasInternet();

  // The list is a new one after each load, whatever it holds.
  const content = JSON.stringify(nonces);
  // Each attempt begins anew.
  useEffect(() => {
    let isShown = true;
    setState('loading');
    begin(JSON.parse(content), () => isShown)
      .catch(() => false)
      .then((hasBegun) => isShown && setState(hasBegun ? 'running' : 'failed'));
    return () => {
      isShown = false;
      tokenClient?.endInspection(DEFAULT_TOKEN_CONTEXT_ID).catch(() => {});
    };
  }, [content, attempt]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the network's return counts
  useEffect(() => {
    if (hasInternet && state === 'failed') retry();
  }, [hasInternet]);

  useEffect(() => mobileToken?.followExhaustedCodes(forceReloadActiveTrips), []);
  return { state, retry };
}
