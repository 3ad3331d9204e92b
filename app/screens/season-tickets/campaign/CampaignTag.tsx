import { Box } from '../../../design-system/Box';
import { CampaignOutline18Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { seasonTicketCampaignTexts as text } from './seasonTicketCampaignTexts';

/** Lies over the top edge of the card below it. */
export const CampaignTag = () => (
  <Box
    flexDirection="row"
    alignItems="center"
    alignSelf="flex-end"
    backgroundColor="seaMist"
    borderRadius="xl"
    paddingHorizontal={1.5}
    paddingVertical={0.5}
    gap={0.5}
    style={{ zIndex: 1, marginBottom: -12, marginRight: 12 }}
  >
    <CampaignOutline18Icon color="darkTeal" />
    <Text variant="xs" fontWeight="bold" color="darkTeal">
      {text('campaign')}
    </Text>
  </Box>
);
