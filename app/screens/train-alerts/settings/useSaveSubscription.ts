import { useRef, useState } from 'react';
import { useSWRConfig } from 'swr';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { GlobalSWRKeys } from '../../../core/remoteData/GlobalSWRKeys';
import { changeOwnData } from '../../../core/session/changeOwnData';
import { hasNewEntry } from '../../../core/session/hasNewEntry';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { getAlertContent, ID_WHILE_ADDING, type SubscriptionV2 } from '../subscription/SubscriptionV2';
import {
  addSubscription,
  deleteSubscription,
  fetchSubscriptions,
  updateSubscription,
} from '../subscription/subscriptionsApi';

interface AlertChange {
  kind: 'saving' | 'deleting';
  send: () => Promise<unknown>;
  isDone: (subscriptions: SubscriptionV2[]) => boolean;
  addition?: string;
  /** What the list shows until it has come anew. */
  change: (subscriptions: SubscriptionV2[]) => SubscriptionV2[];
  /** For the log. */
  failure: string;
}

/** Saves or deletes, shows the change in the list at once and leads back to it. */
export function useSaveSubscription(isNewSubscription: boolean) {
  const navigation = useNavigation();
  const { cache, mutate } = useSWRConfig();
  const [status, setStatus] = useState<'idle' | 'saving' | 'deleting'>('idle');
  const [hasFailed, setHasFailed] = useState(false);
  const isBusy = useRef(false);

  /** The list then reloads by itself. */
  const show = (change: AlertChange['change']) =>
    void mutate<SubscriptionV2[]>(GlobalSWRKeys.PeriodSubscriptions, (shown = []) => change(shown)).catch(
      doNothingAndReturnUndefined,
    );

  const run = async ({ kind, change, failure, ...request }: AlertChange) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setStatus(kind);
    await changeOwnData({
      ...request,
      load: fetchSubscriptions,
      done: (_, now) => {
        show(now ? () => now : change);
        if (navigation.isFocused()) navigation.navigate(MenuStackRoute.NOTIFICATIONS, undefined, { pop: true });
      },
      failed: (error, now) => {
        remoteLogger.error(LogSource.PUSH, failure, error);
        if (now) show(() => now);
        setHasFailed(true);
      },
      left: doNothingAndReturnUndefined,
    });
    isBusy.current = false;
    setStatus('idle');
  };

  const add = (saved: SubscriptionV2) => {
    const content = getAlertContent(saved);
    const before: SubscriptionV2[] = cache.get(GlobalSWRKeys.PeriodSubscriptions)?.data ?? [];
    return run({
      kind: 'saving',
      send: () => addSubscription(saved),
      isDone: (now) => hasNewEntry(now, before, (other) => getAlertContent(other) === content),
      addition: `train alert ${content}`,
      change: (shown) => [...shown, { ...saved, id: ID_WHILE_ADDING }],
      failure: 'Failed to add subscription in /subscription',
    });
  };

  const update = (saved: SubscriptionV2) =>
    run({
      kind: 'saving',
      send: () => updateSubscription(saved),
      isDone: (now) => now.some((other) => other.id === saved.id && getAlertContent(other) === getAlertContent(saved)),
      change: (shown) => shown.map((other) => (other.id === saved.id ? saved : other)),
      failure: 'Failed to update subscription in /subscription',
    });

  const handleDeleteSubscription = ({ id }: SubscriptionV2) =>
    id === undefined
      ? undefined
      : run({
          kind: 'deleting',
          send: () => deleteSubscription(id),
          isDone: (now) => !now.some((other) => other.id === id),
          change: (shown) => shown.filter((other) => other.id !== id),
          failure: 'Failed to delete subscription in /subscription',
        });

  return {
    status,
    hasFailed,
    forgetFailure: () => setHasFailed(false),
    handleSaveSubscription: isNewSubscription ? add : update,
    handleDeleteSubscription,
  };
}
