import moment, { type Moment } from 'moment-timezone';
import type { ReactNode } from 'react';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { useRedraw } from '../../../core/lifecycle/useRedraw';
import { capitalizeFirstLetter } from '../../../core/texts/textCase';
import { Box } from '../../../design-system/Box';
import { Heading } from '../../../design-system/Heading';
import { TaxiOutline30Icon, TimeOutline30Icon } from '../../../design-system/icons';
import { PressableCard } from '../../../design-system/PressableCard';
import type { StyleProps } from '../../../design-system/styleProps';
import { Text } from '../../../design-system/Text';
import { taxiTexts } from '../taxiTexts';
import { pickupTimeTexts } from './pickupTimeTexts';
import { SHORTEST_WAIT } from './shortestWait';

interface DateTimeContainerProps {
  pickUpTime: Moment | undefined;
  handleTravelNowPressed: () => void;
  handleTravelLaterPressed: () => void;
}

/** Now or later. */
export function DateTimeContainer({
  pickUpTime,
  handleTravelNowPressed,
  handleTravelLaterPressed,
}: DateTimeContainerProps) {
  useRedraw(30_000);
  // A minute may have gone since it was chosen.
  const isLater = pickUpTime !== undefined && pickUpTime.diff(moment(), 'minutes', true) >= SHORTEST_WAIT - 1;
  const later = isLater ? capitalizeFirstLetter(getFormattedDate(pickUpTime, DateFormat.WeekdayDateTime)) : undefined;
  return (
    <Box gap={2}>
      <Heading isScreenTitle variant="lg" fontWeight="bold" color="darkGrey">
        {pickupTimeTexts('when_do_you_want_to_travel')}
      </Heading>
      <WhenToTravelSelectorCard
        title={taxiTexts('travelNow')}
        icon={<TaxiOutline30Icon />}
        iconBackground="blonde"
        onPress={handleTravelNowPressed}
      />
      <WhenToTravelSelectorCard
        title={later ?? pickupTimeTexts('travelLater')}
        icon={<TimeOutline30Icon />}
        iconBackground="seaMist"
        onPress={handleTravelLaterPressed}
      />
    </Box>
  );
}

interface WhenToTravelSelectorCardProps {
  onPress: () => void;
  title: string;
  icon: ReactNode;
  iconBackground: StyleProps['backgroundColor'];
}

const WhenToTravelSelectorCard = ({ onPress, title, icon, iconBackground }: WhenToTravelSelectorCardProps) => (
  <Box flexDirection="row">
    <PressableCard variant="floating" accessibilityLabel={title} onPress={onPress} padding={2}>
      <Box flexDirection="row" alignItems="center" gap={2}>
        <Box borderRadius="xl" padding={1.5} backgroundColor={iconBackground}>
          {icon}
        </Box>
        <Text variant="md" fontWeight="bold" flexShrink={1}>
          {title}
        </Text>
      </Box>
    </PressableCard>
  </Box>
);
