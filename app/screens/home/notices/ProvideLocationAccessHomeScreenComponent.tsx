import { useEffect, useState } from 'react';
import { CloseInCorner } from '../../../components/buttons/CloseInCorner';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { PositionFill30Icon } from '../../../design-system/icons';
import { StaticCard } from '../../../design-system/StaticCard';
import { Text } from '../../../design-system/Text';
import { keyValueStore } from '../../../platform/keyValueStore';
import { LocationSettingsDialog } from '../../../travel/places/position/LocationSettingsDialog';
import { useLocationAuthorization } from '../../../travel/places/position/locationPermission';
import { homeNoticeTexts as text } from './homeNoticeTexts';

const KEY = 'locationAccessBanner';

export const getAsyncStorageStateForLocationSettings = (): Promise<string | null> => keyValueStore.getItem(KEY);

export const setLocationAccessSettings = (value: unknown): void => {
  keyValueStore.setItem(KEY, JSON.stringify(value)).catch(doNothingAndReturnUndefined);
};

/** Asks for access to the position, until it is granted or the banner is closed for good. */
export function ProvideLocationAccessHomeScreenComponent() {
  const [isWanted, setIsWanted] = useState(false);
  const explanation = useDisclosure();
  const { status, requestLocationPermission } = useLocationAuthorization();
  useEffect(() => {
    getAsyncStorageStateForLocationSettings().then(
      (stored) => setIsWanted(stored === null),
      doNothingAndReturnUndefined,
    );
  }, []);
  if (!isWanted || status === 'loading' || status === 'authorized') return null;
  const activate = () => (status === 'denied' ? explanation.onOpen() : requestLocationPermission());
  const close = () => {
    setLocationAccessSettings(true);
    setIsWanted(false);
  };
  return (
    <StaticCard colorScheme="white" padding={3}>
      <CloseInCorner onPress={close} />
      <Box flexDirection="row" gap={2} paddingRight={4}>
        <Box
          width={48}
          height={48}
          backgroundColor="icyBlue"
          alignItems="center"
          justifyContent="center"
          style={{ borderRadius: 24 }}
        >
          <PositionFill30Icon />
        </Box>
        <Box flex={1}>
          <Text variant="md" fontWeight="bold" accessibilityRole="header">
            {text('activate_location_header')}
          </Text>
          <Text variant="sm">{text('activate_location_text')}</Text>
        </Box>
      </Box>
      <Button variant="primary" size="sm" marginTop={2} onPress={activate}>
        {text('activate_location')}
      </Button>
      <LocationSettingsDialog isOpen={explanation.isOpen} onClose={explanation.onClose} text={text} />
    </StaticCard>
  );
}
