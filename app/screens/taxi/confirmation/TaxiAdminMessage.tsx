import { colors } from '../../../components/colors';
import { Box } from '../../../design-system/Box';
import { InformationOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';

/** The taxi company's message to travellers. */
export const TaxiAdminMessage = ({ taxiMessage }: { taxiMessage: string }) => (
  <Box
    flexDirection="row"
    gap={2}
    padding={3}
    marginBottom={3}
    borderWidth={1}
    style={{ backgroundColor: colors.yellow50, borderColor: colors.yellow, borderRadius: 4 }}
  >
    <InformationOutline24Icon />
    <Text variant="sm" flex={1}>
      {taxiMessage}
    </Text>
  </Box>
);
