import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { ButtonPair } from '../../../components/buttons/ButtonPair';
import { NothingToShow } from '../../../components/layout/NothingToShow';
import { Page } from '../../../components/layout/Page';
import { wait } from '../../../core/lifecycle/wait';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import type { FetchRequestState } from '../../../core/remoteData/FetchRequestState';
import { capitalizeFirstLetter } from '../../../core/texts/textCase';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { useNoteTyping } from '../../../design-system/base/useNoteTyping';
import { Text } from '../../../design-system/Text';
import { TimePicker } from '../../../design-system/TimePicker';
import { pushSubscriptionTexts as text } from '../pushSubscriptionTexts';
import type { AvailableLine } from '../subscription/availableLines';
import { parseClockTime } from '../subscription/clockTime';
import { getAlertContent, getUpdatedSubscription, type SubscriptionV2 } from '../subscription/SubscriptionV2';
import { isZeroDaysSelected, type Weekdays } from '../subscription/weekdays';
import { AvailableLines } from './AvailableLines';
import { ErrorModal } from './ErrorModal';
import { type HoursWindow, onEndTimeChanged, onStartTimeChanged } from './hoursWindow';
import { useAvailableLines } from './useAvailableLines';
import { useSaveSubscription } from './useSaveSubscription';
import { WeekdayChips } from './WeekdayChips';

/** Milliseconds until a text field has reported its value after losing the focus. */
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

/** Settings of an alert: days, hours and trains. */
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
  const noteChoice = useNoteTyping(getAlertContent(updated));
  /** Marks the form as changed, so that a link asks before discarding it. */
  const noting =
    <Choice,>(choose: (choice: Choice) => void) =>
    (choice: Choice) => {
      noteChoice();
      choose(choice);
    };
  const isComplete = lineIds.length > 0 && !isZeroDaysSelected(weekdays) && lines.type !== 'loading';
  /** True after pressing "save", while the trains for the last change are still loading. */
  const [isWanted, setIsWanted] = useState(false);
  const save = async () => {
    if (Keyboard.isVisible()) {
      Keyboard.dismiss();
      await wait(END_OF_TYPING);
    }
    setIsWanted(true);
  };
  const saveNow = useEffectEvent(() => {
    setIsWanted(false);
    if (isComplete) handleSaveSubscription(updated);
  });
  const areLinesKnown = lines.type !== 'loading';
  useEffect(() => {
    if (isWanted && areLinesKnown) saveNow();
  }, [isWanted, areLinesKnown]);
  return (
    <>
      <Page
        isBusy={isWanted || status !== 'idle'}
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
              isDisabled={!isComplete && !isWanted}
              isLoading={isWanted || status === 'saving'}
              onPress={save}
            >
              {text('save')}
            </Button>
          </ButtonPair>
        }
      >
        <SubscriptionSettingsContent
          hours={hours}
          onHoursChanged={noting(setHours)}
          weekdays={weekdays}
          onWeekdaysChanged={noting(setWeekdays)}
          lines={lines}
          lineIds={lineIds}
          onLineIdsChanged={noting(setLineIds)}
        />
      </Page>
      <ErrorModal isVisible={hasFailed} onClose={forgetFailure} />
    </>
  );
}

interface SubscriptionSettingsContentProps {
  hours: HoursWindow;
  onHoursChanged: (change: (hours: HoursWindow) => HoursWindow) => void;
  weekdays: Weekdays;
  onWeekdaysChanged: (weekdays: Weekdays) => void;
  lines: FetchRequestState<AvailableLine[]>;
  lineIds: string[];
  onLineIdsChanged: (lineIds: string[]) => void;
}

export const SubscriptionSettingsContent = ({
  hours,
  onHoursChanged,
  weekdays,
  onWeekdaysChanged,
  lines,
  lineIds,
  onLineIdsChanged,
}: SubscriptionSettingsContentProps) => (
  <>
    <Heading>{text('when_do_you_want_push_notifications')}</Heading>
    <Box flexDirection="row" flexWrap="wrap" gap={2}>
      <TimePicker
        flexGrow={1}
        label={text('from')}
        value={hours.startTime}
        onChange={(time) => onHoursChanged((current) => onStartTimeChanged(time, current))}
      />
      <TimePicker
        flexGrow={1}
        label={capitalizeFirstLetter(text('to'))}
        value={hours.endTime}
        onChange={(time) => onHoursChanged((current) => onEndTimeChanged(time, current))}
      />
    </Box>
    <WeekdayChips weekdays={weekdays} onWeekdaysChanged={onWeekdaysChanged} />
    {isZeroDaysSelected(weekdays) ? null : (
      <>
        <Heading>{text('choose_train')}</Heading>
        <AvailableLines request={lines} lineIds={lineIds} onLineIdsChanged={onLineIdsChanged} />
      </>
    )}
  </>
);

const Heading = ({ children }: { children: string }) => (
  <Text variant="md" fontWeight="bold" accessibilityRole="header">
    {children}
  </Text>
);
