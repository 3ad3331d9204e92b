import { type ComponentRef, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SlideIn } from '../../../../components/motion/SlideIn';
import { isNotchPhone } from '../../../../core/device/device';
import { Box } from '../../../../design-system/Box';
import { Button } from '../../../../design-system/Button';
import { Text } from '../../../../design-system/Text';
import { changeDepartureTexts } from '../changeDepartureTexts';
import { ALTERNATIVE_LIST_ITEM_HEIGHT, AlternativeDepartureItem } from './AlternativeDepartureItem';
import { createSections } from './alternativeDepartures';
import type { ItineraryLegAlternative } from './legAlternativesApi';

interface AlternativeDeparturesListProps {
  originalLegId: string;
  alternativeDepartures: ItineraryLegAlternative[];
  onAlternativeChosen: (alternative: ItineraryLegAlternative) => void;
  onClose: () => void;
}

const ROWS_IN_SIGHT = 5.5;

/** Opens scrolled to the journey's current departure. The button appears with the first press on a row. */
export function AlternativeDeparturesList({
  originalLegId,
  alternativeDepartures,
  onAlternativeChosen,
  onClose,
}: AlternativeDeparturesListProps) {
  const [selectedId, setSelectedId] = useState(originalLegId);
  const [hasSelected, setHasSelected] = useState(false);
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  const sections = createSections(alternativeDepartures);

  const select = ({ leg }: ItineraryLegAlternative) => {
    setSelectedId(leg.id);
    setHasSelected(true);
  };
  const confirm = () => {
    const chosen = alternativeDepartures.find(({ leg }) => leg.id === selectedId);
    if (chosen && selectedId !== originalLegId) onAlternativeChosen(chosen);
    else onClose();
  };
  // Leaves the previous row visible, so that travellers notice there are earlier departures.
  const showOwnDeparture = (top: number) =>
    scrollView.current?.scrollTo({ y: Math.max(0, top - ALTERNATIVE_LIST_ITEM_HEIGHT), animated: false });

  return (
    <Box flexShrink={1} marginHorizontal="-3">
      <ScrollView
        ref={scrollView}
        nestedScrollEnabled // without this, Android scrolls only the surrounding sheet
        style={{ maxHeight: ROWS_IN_SIGHT * ALTERNATIVE_LIST_ITEM_HEIGHT }}
      >
        {sections.map(({ title, data }, sectionIndex) => {
          const isLastSection = sectionIndex === sections.length - 1;
          const ownIndex = data.findIndex(({ leg }) => leg.id === originalLegId);
          return (
            <View
              key={title}
              onLayout={({ nativeEvent: { layout } }) =>
                ownIndex >= 0 && showOwnDeparture(layout.y + ownIndex * ALTERNATIVE_LIST_ITEM_HEIGHT)
              }
            >
              <AlternativesListSectionHeader title={title} />
              {data.map((alternative, index) => (
                <AlternativeDepartureItem
                  key={alternative.leg.id}
                  alternative={alternative}
                  isSelected={alternative.leg.id === selectedId}
                  onAlternativeSelected={() => select(alternative)}
                  isFirstItemInSection={index === 0}
                  isLastItemInList={isLastSection && index === data.length - 1}
                />
              ))}
            </View>
          );
        })}
      </ScrollView>
      {hasSelected && (
        <Box position="absolute" bottom={isNotchPhone() ? 24 : 12} width="90%" alignSelf="center">
          <SlideIn direction="vertical" inverse>
            <Button variant="primary" size="lg" onPress={confirm}>
              {changeDepartureTexts('change_departure')}
            </Button>
          </SlideIn>
        </Box>
      )}
    </Box>
  );
}

const AlternativesListSectionHeader = ({ title }: { title: string }) => (
  <Box backgroundColor="white" paddingVertical={1} paddingHorizontal={3}>
    <Box
      alignSelf="flex-start"
      backgroundColor="platinum"
      borderRadius="sm"
      paddingVertical={0.5}
      paddingHorizontal={1}
    >
      <Text variant="sm" fontWeight="bold" accessibilityRole="header">
        {title}
      </Text>
    </Box>
  </Box>
);
