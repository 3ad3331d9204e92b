import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { ButtonPair } from '../../../components/buttons/ButtonPair';
import { NothingToShow } from '../../../components/layout/NothingToShow';
import { Page } from '../../../components/layout/Page';
import { wait } from '../../../core/lifecycle/wait';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Button } from '../../../design-system/Button';
import { pushSubscriptionTexts as text } from '../pushSubscriptionTexts';
import { parseClockTime } from '../subscription/clockTime';
import { getUpdatedSubscription, type SubscriptionV2 } from '../subscription/SubscriptionV2';
import { isZeroDaysSelected } from '../subscription/weekdays';
import { ErrorModal } from './ErrorModal';
import { SubscriptionSettingsContent } from './SubscriptionSettingsContent';
import { useAvailableLines } from './useAvailableLines';
import { useSaveSubscription } from './useSaveSubscription';

/** Milliseconds until a field that loses the focus has told its value. */
const END_OF_TYPING = 100;

export interface SubscriptionSettingsParams {
  subscription: SubscriptionV2;
  isNewSubscription: boolean;
}

export function SubscriptionSettingsScreen() {
  const { subscription, isNewSubscription = false } = useRouteParams<SubscriptionSettingsParams>();
  return subscription ? (
    <SubscriptionSettings subscription={subscription} isNewSubscription={isNewSubscription} />
  ) : (
    <NothingToShow />
  );
}

/** On which days, in which hours and of which trains somebody wants to be told. */
function SubscriptionSettings({ subscription, isNewSubscription }: SubscriptionSettingsParams) {
  const [hours, setHours] = useState(() => ({
    startTime: parseClockTime(subscription.startTime),
    endTime: parseClockTime(subscription.endTime),
  }));
  const [weekdays, setWeekdays] = useState(subscription.weekdays);
  const [lineIds, setLineIds] = useState(subscription.lineIds);
  const updated = getUpdatedSubscription(subscription, hours.startTime, hours.endTime, weekdays, lineIds);
  const lines = useAvailableLines(updated, setLineIds);
  const { status, hasFailed, forgetFailure, handleSaveSubscription, handleDeleteSubscription } =
    useSaveSubscription(isNewSubscription);
  const isComplete = lineIds.length > 0 && !isZeroDaysSelected(weekdays) && lines.type !== 'loading';
  const latest = useRef({ isComplete, updated });
  latest.current = { isComplete, updated };
  /** A time that is still being typed counts, and may need other lines first. */
  const save = async () => {
    if (Keyboard.isVisible()) {
      Keyboard.dismiss();
      await wait(END_OF_TYPING);
    }
    if (latest.current.isComplete) await handleSaveSubscription(latest.current.updated);
  };
  return (
    <>
      <Page
        isBusy={status !== 'idle'}
        backgroundColor="lightGrey"
        padding={3}
        gap={3}
        showsVerticalScrollIndicator={false}
        footer={
          <ButtonPair>
            {isNewSubscription ? null : (
              <Button
                variant="tertiary"
                size="lg"
                accessibilityLabel={text('delete_accessibility')}
                isLoading={status === 'deleting'}
                onPress={() => handleDeleteSubscription(subscription)}
              >
                {text('delete')}
              </Button>
            )}
            <Button
              variant="primary"
              size="lg"
              accessibilityLabel={text('save_push_accessibility')}
              isDisabled={!isComplete}
              isLoading={status === 'saving'}
              onPress={save}
            >
              {text('save')}
            </Button>
          </ButtonPair>
        }
      >
        <SubscriptionSettingsContent
          hours={hours}
          onHoursChanged={setHours}
          weekdays={weekdays}
          onWeekdaysChanged={setWeekdays}
          lines={lines}
          lineIds={lineIds}
          onLineIdsChanged={setLineIds}
        />
      </Page>
      <ErrorModal isVisible={hasFailed} onClose={forgetFailure} />
    </>
  );
}
