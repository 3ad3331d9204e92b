import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MenuNavigationButton } from '../../../components/buttons/MenuNavigationButton';
import { BottomDrawer } from '../../../components/dialogs/BottomDrawer';
import { DrawerHeader } from '../../../components/dialogs/DrawerHeader';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { Box } from '../../../design-system/Box';
import { CanopyOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { getSavedKilograms } from '../../../travel/canopy/co2/co2e';
import { co2eTexts as text } from '../../../travel/canopy/co2/co2eTexts';
import { EmissionComparison, getKilogramText } from '../../../travel/canopy/co2/EmissionComparison';
import { useItineraryCo2e } from '../../../travel/canopy/co2/useItineraryCo2e';

interface TripCO2eButtonProps {
  itineraryId: string;
  /** Whether the trip is in the past. */
  completed: boolean;
}

/** Compares the trip's emissions with those of a car. Pressing it opens the details. */
export function TripCO2eButton({ itineraryId, completed }: TripCO2eButtonProps) {
  const { data } = useItineraryCo2e(itineraryId, false);
  const { isOpen, onOpen, onClose } = useDisclosure();
  const { bottom } = useSafeAreaInsets();
  const saved = data && getSavedKilograms(data);
  if (!data || !saved) return null;
  const title = text(completed ? 'has_saved' : 'will_save')(getKilogramText(saved));
  return (
    <>
      <MenuNavigationButton
        textVariant="sm"
        fontWeight="normal"
        icon={<CanopyOutline24Icon color="greenHaze" />}
        text={title}
        onPress={onOpen}
      />
      <BottomDrawer isVisible={isOpen} onClose={onClose} contentStyle={{ paddingBottom: bottom }}>
        <DrawerHeader>{title}</DrawerHeader>
        <Box gap={3} paddingBottom={5}>
          <Text variant="md">{text('compared_with_car')}</Text>
          <EmissionComparison {...data} />
          <Text variant="sm">{text('explanation')}</Text>
        </Box>
      </BottomDrawer>
    </>
  );
}
