import { ScrollView } from 'react-native';
import { ModalCloseButton } from '../../../../components/dialogs/ModalCloseButton';
import { contentWidth } from '../../../../components/layout/contentWidth';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import type { AvailableLegAddon } from '../../../../travel/orders/journeyRecords';
import { AddonsIcon } from './AddonsIcon';

interface AvailableLegAddonsInfoScreenProps {
  availableLegAddons: AvailableLegAddon[];
  onClose: () => void;
}

/** What there is to read about each add-on. */
export const AvailableLegAddonsInfoScreen = ({ availableLegAddons, onClose }: AvailableLegAddonsInfoScreenProps) => (
  <>
    <Box alignItems="flex-end" paddingVertical={2}>
      <ModalCloseButton onClose={onClose} />
    </Box>
    <ScrollView contentContainerStyle={contentWidth}>
      {availableLegAddons.map(({ id, name, description }) => (
        <Box key={id} flexDirection="row" alignItems="flex-start" style={{ paddingBottom: 24, paddingRight: 24 }}>
          <AddonsIcon id={id} style={{ marginRight: 14 }} />
          <Box flex={1}>
            <Text variant="lg" fontWeight="bold" accessibilityRole="header">
              {name}
            </Text>
            {description ? (
              <Text variant="sm" marginTop={1}>
                {description}
              </Text>
            ) : null}
          </Box>
        </Box>
      ))}
    </ScrollView>
  </>
);
