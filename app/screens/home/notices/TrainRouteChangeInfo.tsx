import { ButtonPair } from '../../../components/buttons/ButtonPair';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { TRAIN_ROUTE_CHANGE_MESSAGE, useShowComponentWithKey } from '../../../core/storage/useShowComponentWithKey';
import { isUsingNorwegianLanguage } from '../../../core/texts/currentLanguage';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import { Button } from '../../../design-system/Button';
import { Expandable } from '../../../design-system/Expandable';
import { LinkOutOutline18Icon, TimeOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { buildSettings } from '../../../platform/buildSettings';
import { links } from '../../../platform/links';
import { homeNoticeTexts as text } from './homeNoticeTexts';

const events = createAnalyticsEvents(
  'NEW_TIMETABLE_CLOSE_MESSAGE',
  'NEW_TIMETABLE_EXPAND_MESSAGE',
  'NEW_TIMETABLE_LINK_OPENED',
);

/** Announces a new timetable, until the traveller closes the message. */
export function TrainRouteChangeInfo() {
  const isOn = useFeatureFlag('show-train-route-change-message');
  const { shouldShowComponent, hideComponent } = useShowComponentWithKey(TRAIN_ROUTE_CHANGE_MESSAGE);
  if (!isOn || !shouldShowComponent) return null;
  const remove = () => {
    events.NEW_TIMETABLE_CLOSE_MESSAGE();
    hideComponent();
  };
  const readMore = () => {
    events.NEW_TIMETABLE_LINK_OPENED();
    const page = isUsingNorwegianLanguage() ? 'nye-togtider' : 'en/new-timetable';
    links.open(`${buildSettings.TAVO_NO_URL}/${page}`).catch(doNothingAndReturnUndefined);
  };
  return (
    <Expandable
      variant="card"
      size="sm"
      title={text('train_table_changes')}
      leftIcon={<TimeOutline24Icon />}
      onToggle={(isExpanded) => isExpanded && events.NEW_TIMETABLE_EXPAND_MESSAGE()}
    >
      <Text variant="sm">{text('train_table_changes_info')}</Text>
      <ButtonPair marginTop={2}>
        <Button variant="tertiary" size="sm" onPress={remove}>
          {text('remove')}
        </Button>
        <Button variant="secondary" size="sm" rightIcon={<LinkOutOutline18Icon />} onPress={readMore}>
          {text('read_more')}
        </Button>
      </ButtonPair>
    </Expandable>
  );
}
