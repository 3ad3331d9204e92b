import { baseFetch } from '../../../core/http/baseFetch';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { getUserId } from '../../../core/session/userId';
import { idTicketService } from './remoteTokenService';

/** Removes one of the traveller's tokens, on whichever phone it is. */
export async function removeToken(tokenId: string): Promise<void> {
  const userId = getUserId();
  const answer = await baseFetch(`${idTicketService}/token/${encodeURIComponent(tokenId)}`, { method: 'DELETE' });
  const result = `${userId} and tokenId: ${tokenId}: ${JSON.stringify(answer)}`;
  remoteLogger.info(LogSource.ID_TICKET, `Remove remote token result for userId: ${result}`);
}
