import type { ReactElement } from 'react';
import type { Animated } from 'react-native';
import { SkeletonLoader } from '../../../../components/motion/SkeletonLoader';
import { Box } from '../../../../design-system/Box';
import { PressArea } from '../../../../design-system/base/PressArea';
import { Text } from '../../../../design-system/Text';
import { changeDepartureTexts } from '../changeDepartureTexts';
import {
  type AlternativeDeparture,
  AlternativeDepartureMinimizedListItem,
  AppearingRow,
} from './AlternativeDepartureMinimizedListItem';

export type InlineEntry =
  | { type: 'alternative-departure'; item: AlternativeDeparture }
  | { type: 'see-more-departures-button'; item: { onPress: () => void } }
  | { type: 'loader' };

/** Draws one row of the short list. `animation` goes from 0 to 1 as the row appears. */
export function renderItem(entry: InlineEntry, animation: Animated.Value, index: number): ReactElement {
  switch (entry.type) {
    case 'alternative-departure':
      return (
        <AlternativeDepartureMinimizedListItem
          key={entry.item.alternative.leg.id}
          item={entry.item}
          animation={animation}
        />
      );
    case 'see-more-departures-button':
      return <SeeMoreDeparturesButton key="see-more-departures" item={entry.item} animation={animation} />;
    case 'loader':
      return (
        <AppearingRow key={index} animation={animation}>
          <SkeletonLoader.Loader height={44}>
            <SkeletonLoader.LargeText y={10} />
          </SkeletonLoader.Loader>
        </AppearingRow>
      );
  }
}

interface SeeMoreDeparturesButtonProps {
  item: { onPress: () => void };
  animation: Animated.Value;
}

const SeeMoreDeparturesButton = ({ item: { onPress }, animation }: SeeMoreDeparturesButtonProps) => (
  <AppearingRow animation={animation}>
    <PressArea feedback="dim" accessibilityRole="button" onPress={onPress} radius="md">
      <Box
        minHeight={44}
        alignItems="center"
        justifyContent="center"
        borderWidth={1}
        borderStyle="solid"
        borderColor="steel"
        borderRadius="md"
      >
        <Text variant="sm" textAlign="center">
          {changeDepartureTexts('see_more_departures')}
        </Text>
      </Box>
    </PressArea>
  </AppearingRow>
);
