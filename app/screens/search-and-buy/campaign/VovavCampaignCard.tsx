import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { CloseButton } from '../../../design-system/CloseButton';
import { CampaignOutline24Icon } from '../../../design-system/icons';
import { StaticCard } from '../../../design-system/StaticCard';
import { Text } from '../../../design-system/Text';
import { buildSettings } from '../../../platform/buildSettings';
import { links } from '../../../platform/links';
import {
  getHasClosedVovavCampaignCard,
  hideVovavCampaignCard,
} from '../../../travel/period-products/closedVovavCampaign';
import { vovavCampaignTexts as text } from './vovavCampaignTexts';

/** Stays on the front page until it is closed. */
export function VovavCampaignCard() {
  const navigation = useNavigation();
  const [isClosed, setIsClosed] = useState(true);
  useFocusEffect(useCallback(() => void getHasClosedVovavCampaignCard().then(setIsClosed), []));
  if (isClosed) return null;
  const close = () => {
    setIsClosed(true);
    hideVovavCampaignCard();
  };
  return (
    <StaticCard colorScheme="white" padding={2} marginBottom={3}>
      <Box flexDirection="row" alignItems="center" gap={1.5}>
        <CampaignOutline24Icon color="darkTeal" />
        <Text variant="sm" fontWeight="bold" flex={1}>
          {text('campaign_price')}
        </Text>
        <CloseButton size="sm" color="darkGrey" onPress={close} />
      </Box>
      <Box flexDirection="row" flexWrap="wrap" marginTop={2} gap={2}>
        <Button
          variant="tertiary"
          size="sm"
          onPress={() => links.open(buildSettings.VOVAV_CAMPAIGN_URL).catch(doNothingAndReturnUndefined)}
        >
          {text('read_more')}
        </Button>
        <Button
          variant="primary"
          size="sm"
          style={{ flexGrow: 1 }}
          onPress={() => navigation.navigate(MainAppRoute.VOVAV_CAMPAIGN)}
        >
          {text('go_to_purchase')}
        </Button>
      </Box>
    </StaticCard>
  );
}
