import { ScrollView } from 'react-native';
import { contentWidth } from '../../../../components/layout/contentWidth';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import type { AvailableLegAddon } from '../../../../travel/orders/journeyRecords';
import { AddonsIcon } from './AddonsIcon';

export const AvailableLegAddonsInfoScreen = ({ availableLegAddons }: { availableLegAddons: AvailableLegAddon[] }) => (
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
);
