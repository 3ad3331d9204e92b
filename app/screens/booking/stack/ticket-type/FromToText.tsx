import { Text } from '../../../../design-system/Text';
import { getFromAndToText } from '../../../../travel/places/getFromAndToText';

export const FromToText = (stations: { from: string; to: string }) => (
  <Text variant="md" fontWeight="bold">
    {getFromAndToText(stations)}
  </Text>
);
