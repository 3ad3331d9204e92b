import { Box } from '../../../design-system/Box';
import { ArrowRightFill24Icon } from '../../../design-system/icons';
import { PressableCard } from '../../../design-system/PressableCard';
import { Text } from '../../../design-system/Text';
import { getFromAndToText } from '../../../travel/places/getFromAndToText';
import { ID_WHILE_ADDING, type SubscriptionV2 } from '../subscription/SubscriptionV2';
import { formatWeekdays } from '../subscription/weekdays';

interface SubscriptionItemProps {
  subscription: SubscriptionV2;
  onPress: () => void;
}

/** An alert with its route, hours and days. It can't be edited until the backend has given it an id. */
export function SubscriptionItem({ subscription, onPress }: SubscriptionItemProps) {
  const { id, from, to, startTime, endTime, weekdays } = subscription;
  const route = getFromAndToText({ from: from.name, to: to.name });
  const hours = `${startTime}–${endTime}`;
  const days = formatWeekdays({ weekdays, printIndividualDays: true });
  return (
    <PressableCard
      variant="floating"
      padding={3}
      isDisabled={id === ID_WHILE_ADDING}
      accessibilityLabel={`${route}. ${hours}. ${days}.`}
      onPress={onPress}
    >
      <Box flexDirection="row" alignItems="center" gap={2}>
        <Box flex={1} gap={0.5}>
          <Text variant="md" fontWeight="bold">
            {route}
          </Text>
          <Box flexDirection="row" flexWrap="wrap" style={{ columnGap: 16 }}>
            <Text variant="sm">{hours}</Text>
            <Text variant="sm" color="dimGrey">
              {days}
            </Text>
          </Box>
        </Box>
        <ArrowRightFill24Icon />
      </Box>
    </PressableCard>
  );
}
