import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { BottomModal } from '../../../../components/BottomModal';
import type { PublicTransportLeg } from '../../../../core/travel/Leg';
import { Box } from '../../../../design-system/Box';
import { Button } from '../../../../design-system/Button';
import { PressArea } from '../../../../design-system/base/PressArea';
import { useTheme } from '../../../../design-system/OrbelProvider';
import { Text } from '../../../../design-system/Text';
import { changeDepartureTexts as text } from '../../../trip/leg-cards/changeDepartureTexts';
import { getDurationString } from '../../formatting/itineraryTimes';
import { Time } from '../../formatting/Time';
import { type AlternativesSection, createSections } from './alternativeDepartures';
import { LegTag } from './LegTag';
import type { ItineraryLegAlternative } from './legAlternativesApi';

interface ChangeDepartureModalProps {
  isVisible: boolean;
  onClose: () => void;
  originalLeg: PublicTransportLeg;
  alternativeDepartures: ItineraryLegAlternative[];
  onAlternativeChosen: (alternative: ItineraryLegAlternative) => void;
}

/** All other departures of a leg, by day. */
export const ChangeDepartureModal = ({ isVisible, onClose, ...list }: ChangeDepartureModalProps) => (
  <BottomModal isVisible={isVisible} onClose={onClose} headerText={text('other_departures')} showCloseIcon>
    <Text variant="sm" textAlign="center">
      {text('connections_between')(list.originalLeg.from.displayName, list.originalLeg.to.displayName)}
    </Text>
    <AlternativeDeparturesList {...list} onClose={onClose} />
  </BottomModal>
);

const HIGHEST_LIST = 480;

function AlternativeDeparturesList({
  originalLeg,
  alternativeDepartures,
  onAlternativeChosen,
  onClose,
}: Omit<ChangeDepartureModalProps, 'isVisible'>) {
  const [selectedId, setSelectedId] = useState(originalLeg.id);
  const [hasSelected, setHasSelected] = useState(false);
  const select = ({ leg }: ItineraryLegAlternative) => {
    setSelectedId(leg.id);
    setHasSelected(true);
  };
  const confirm = () => {
    const chosen = alternativeDepartures.find(({ leg }) => leg.id === selectedId);
    if (chosen && selectedId !== originalLeg.id) onAlternativeChosen(chosen);
    onClose();
  };
  return (
    <View>
      <ScrollView style={{ maxHeight: HIGHEST_LIST }}>
        {createSections(alternativeDepartures).map((section) => (
          <DaySection key={section.title} section={section} selectedId={selectedId} onSelect={select} />
        ))}
      </ScrollView>
      {hasSelected && (
        <Button variant="primary" size="lg" marginTop={2} marginHorizontal={3} onPress={confirm}>
          {text('change_departure')}
        </Button>
      )}
    </View>
  );
}

interface DaySectionProps {
  section: AlternativesSection;
  selectedId: string;
  onSelect: (alternative: ItineraryLegAlternative) => void;
}

const DaySection = ({ section, selectedId, onSelect }: DaySectionProps) => (
  <>
    <Box alignSelf="flex-start" backgroundColor="platinum" borderRadius="sm" padding={1} marginTop={2} marginLeft={3}>
      <Text variant="sm" fontWeight="bold" accessibilityRole="header">
        {section.title}
      </Text>
    </Box>
    {section.data.map((alternative) => (
      <AlternativeDepartureItem
        key={alternative.leg.id}
        alternative={alternative}
        isSelected={alternative.leg.id === selectedId}
        onAlternativeSelected={() => onSelect(alternative)}
      />
    ))}
  </>
);

interface AlternativeDepartureItemProps {
  alternative: ItineraryLegAlternative;
  isSelected: boolean;
  onAlternativeSelected: () => void;
}

function AlternativeDepartureItem({
  alternative: { leg },
  isSelected,
  onAlternativeSelected,
}: AlternativeDepartureItemProps) {
  const { colors } = useTheme();
  const { days, hours, minutes } = leg.duration;
  return (
    <PressArea
      feedback="dim"
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      onPress={onAlternativeSelected}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        minHeight: 72,
        paddingHorizontal: 18,
        borderBottomWidth: 1,
        borderColor: colors.platinum,
        backgroundColor: isSelected ? colors['green.50'] : colors.white,
      }}
    >
      <LegTag leg={leg} />
      <Box alignItems="flex-end">
        <Time scheduledTime={leg.departureScheduled} actualTime={leg.departureRealTime} timezone={leg.from.timezone} />
        <Text variant="sm" accessibilityLabel={`${text('travel_time')} ${getDurationString(days, hours, minutes)}`}>
          {getDurationString(days, hours, minutes)}
        </Text>
      </Box>
    </PressArea>
  );
}
