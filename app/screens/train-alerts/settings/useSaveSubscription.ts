import { useState } from 'react';
import { useSWRConfig } from 'swr';
import { useOneAtATime } from '../../../core/lifecycle/useOneAtATime';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { GlobalSWRKeys } from '../../../core/remoteData/GlobalSWRKeys';
import { changeOwnData } from '../../../core/session/changeOwnData';
import { hasNewEntry } from '../../../core/session/hasNewEntry';
import type { OwnChange } from '../../../core/session/sendAndVerifyChange';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { getAlertContent, ID_WHILE_ADDING, type SubscriptionV2 } from '../subscription/SubscriptionV2';
import {
  addSubscription,
  deleteSubscription,
  fetchSubscriptions,
  updateSubscription,
} from '../subscription/subscriptionsApi';

interface AlertChange extends Omit<OwnChange<unknown, SubscriptionV2[]>, 'load'> {
  kind: 'saving' | 'deleting';
  /** Updates the shown list until it has reloaded. */
  change: (subscriptions: SubscriptionV2[]) => SubscriptionV2[];
  /** Message for the error log. */
  failure: string;
}

const toAddition = (saved: SubscriptionV2, before: SubscriptionV2[]): AlertChange => {
  const content = getAlertContent(saved);
  return {
    kind: 'saving',
    send: () => addSubscription(saved),
    isDone: (now) => hasNewEntry(now, before, (other) => getAlertContent(other) === content),
    addition: `train alert ${content}`,
    change: (shown) => [...shown, { ...saved, id: ID_WHILE_ADDING }],
    failure: 'Failed to add subscription in /subscription',
  };
};

const toUpdate = (saved: SubscriptionV2): AlertChange => ({
  kind: 'saving',
  send: () => updateSubscription(saved),
  isDone: (now) => now.some((other) => other.id === saved.id && getAlertContent(other) === getAlertContent(saved)),
  change: (shown) => shown.map((other) => (other.id === saved.id ? saved : other)),
  failure: 'Failed to update subscription in /subscription',
});

const toDeletion = (id: number): AlertChange => ({
  kind: 'deleting',
  send: () => deleteSubscription(id),
  isDone: (now) => !now.some((other) => other.id === id),
  change: (shown) => shown.filter((other) => other.id !== id),
  failure: 'Failed to delete subscription in /subscription',
});

/** Saves or deletes an alert, updates the list immediately and returns to it. */
export function useSaveSubscription(isNewSubscription: boolean) {
  const navigation = useNavigation();
  const { cache, mutate } = useSWRConfig();
  const { isBusy, run } = useOneAtATime();
  const [kind, setKind] = useState<AlertChange['kind']>('saving');
  const [hasFailed, setHasFailed] = useState(false);

  /** `mutate` also reloads the list. */
  const show = (change: AlertChange['change']) =>
    void mutate<SubscriptionV2[]>(GlobalSWRKeys.PeriodSubscriptions, (shown = []) => change(shown)).catch(
      doNothingAndReturnUndefined,
    );
  const save = async ({ kind, change, failure, ...request }: AlertChange) => {
    setKind(kind);
    const outcome = await changeOwnData({ ...request, load: fetchSubscriptions });
    if (outcome.type === 'left') return;
    const { now } = outcome;
    if (outcome.type === 'done') {
      show(now ? () => now : change);
      if (navigation.isFocused()) navigation.navigate(MenuStackRoute.NOTIFICATIONS, undefined, { pop: true });
    } else {
      remoteLogger.error(LogSource.PUSH, failure, outcome.error);
      if (now) show(() => now);
      setHasFailed(true);
    }
  };
  const getShown = (): SubscriptionV2[] => cache.get(GlobalSWRKeys.PeriodSubscriptions)?.data ?? [];

  return {
    status: isBusy ? kind : 'idle',
    hasFailed,
    forgetFailure: () => setHasFailed(false),
    handleSaveSubscription: (saved: SubscriptionV2) =>
      run(() => save(isNewSubscription ? toAddition(saved, getShown()) : toUpdate(saved))),
    handleDeleteSubscription: ({ id }: SubscriptionV2) =>
      id === undefined ? undefined : run(() => save(toDeletion(id))),
  };
}
