import { getAbtToken } from '../../../travel/trips/id-tickets/phoneToken';
import { listRemoteTokens } from '../../../travel/trips/id-tickets/remoteTokens';

/** Whether the backend allows this phone's token to be shown to inspectors. */
export async function canAbtBeInspected(): Promise<boolean> {
  const token = await getAbtToken();
  if (!token) return false;
  const known = await listRemoteTokens(token);
  return known.find(({ tokenId }) => tokenId === token.tokenId)?.canBeInspected ?? false;
}
