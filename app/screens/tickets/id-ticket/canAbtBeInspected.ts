import { getAbtToken } from '../../../travel/trips/id-tickets/phoneToken';
import { listRemoteTokens } from '../../../travel/trips/id-tickets/remoteTokens';

/** Whether the backend lets this phone's token be shown to inspectors. */
export async function canAbtBeInspected(): Promise<boolean> {
  const token = await getAbtToken();
  if (!token) return false;
  const known = await listRemoteTokens(token);
  return known.find(({ tokenId }) => tokenId === token.tokenId)?.canBeInspected ?? false;
}
