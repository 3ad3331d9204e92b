import { changeOwnData } from '../../../core/session/changeOwnData';
import { type ConsentChange, getConsentsForUser, updateConsentsForUser } from '../api/consentsApi';

/** Saves the consent. The switch already shows the change, so only a failure is reported. */
export async function saveConsent(userId: string, change: ConsentChange, tellFailure: () => void): Promise<void> {
  const { type } = await changeOwnData({
    send: () => updateConsentsForUser(userId, [change]),
    load: () => getConsentsForUser(userId),
    isDone: (now) => now.some(({ code, state }) => code === change.code && state === change.state),
  });
  if (type === 'failed' || type === 'unclear') tellFailure();
}
