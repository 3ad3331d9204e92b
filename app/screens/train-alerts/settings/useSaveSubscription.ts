import { useRef, useState } from 'react';
import { useSWRConfig } from 'swr';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { GlobalSWRKeys } from '../../../core/remoteData/GlobalSWRKeys';
import { getUserId } from '../../../core/session/userId';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { ID_WHILE_ADDING, type SubscriptionV2 } from '../subscription/SubscriptionV2';
import { addSubscription, deleteSubscription, updateSubscription } from '../subscription/subscriptionsApi';

type Change = (subscriptions: SubscriptionV2[]) => SubscriptionV2[];

/** Saves or deletes, shows the change in the list at once and leads back to it. */
export function useSaveSubscription(isNewSubscription: boolean) {
  const navigation = useNavigation();
  const { mutate } = useSWRConfig();
  const [status, setStatus] = useState<'idle' | 'saving' | 'deleting'>('idle');
  const [hasFailed, setHasFailed] = useState(false);
  const isBusy = useRef(false);

  const run = async (kind: 'saving' | 'deleting', request: () => Promise<unknown>, change: Change, message: string) => {
    if (isBusy.current) return;
    isBusy.current = true;
    const userId = getUserId();
    setStatus(kind);
    try {
      await request();
      // The list reloads by itself. By now it may be another traveller's.
      if (getUserId() === userId) {
        mutate<SubscriptionV2[]>(GlobalSWRKeys.PeriodSubscriptions, (shown = []) => change(shown)).catch(
          doNothingAndReturnUndefined,
        );
      }
      if (navigation.isFocused()) navigation.navigate(MenuStackRoute.NOTIFICATIONS, undefined, { pop: true });
    } catch (error) {
      remoteLogger.error(LogSource.PUSH, message, error);
      setHasFailed(true);
    } finally {
      isBusy.current = false;
      setStatus('idle');
    }
  };

  const handleSaveSubscription = (saved: SubscriptionV2) =>
    isNewSubscription
      ? run(
          'saving',
          () => addSubscription(saved),
          (shown) => [...shown, { ...saved, id: ID_WHILE_ADDING }],
          'Failed to add subscription in /subscription',
        )
      : run(
          'saving',
          () => updateSubscription(saved),
          (shown) => shown.map((other) => (other.id === saved.id ? saved : other)),
          'Failed to update subscription in /subscription',
        );

  const handleDeleteSubscription = ({ id }: SubscriptionV2) =>
    id === undefined
      ? undefined
      : run(
          'deleting',
          () => deleteSubscription(id),
          (shown) => shown.filter((other) => other.id !== id),
          'Failed to delete subscription in /subscription',
        );

  return {
    status,
    hasFailed,
    forgetFailure: () => setHasFailed(false),
    handleSaveSubscription,
    handleDeleteSubscription,
  };
}
