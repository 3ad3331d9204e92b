import { changeOwnData } from '../../../core/session/changeOwnData';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { type ConsentChange, getConsentsForUser, updateConsentsForUser } from '../api/consentsApi';

/** The switch shows the change already: only a failure is worth a word. */
export const saveConsent = (userId: string, change: ConsentChange, tellFailure: () => void): Promise<void> =>
  changeOwnData({
    send: () => updateConsentsForUser(userId, [change]),
    load: () => getConsentsForUser(userId),
    isDone: (now) => now.some(({ code, state }) => code === change.code && state === change.state),
    done: doNothingAndReturnUndefined,
    failed: tellFailure,
    left: doNothingAndReturnUndefined,
  });
