import { useSetAtom } from 'jotai';
import { useWindowDimensions } from 'react-native';
import { DialogBody } from '../../../components/dialogs/DialogBody';
import { Modal } from '../../../components/dialogs/Modal';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { CloseButton } from '../../../design-system/CloseButton';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';
import { hideVovavCampaignPopup } from '../../../travel/period-products/closedVovavCampaign';
import { TwoCommutersIllustration } from '../../places/illustrations/TwoCommutersIllustration';
import { seasonTicketCampaignTexts as text } from '../../season-tickets/campaign/seasonTicketCampaignTexts';
import { hasHiddenPopupForSessionAtom, useQualifiesForPopup } from './useQualifiesForPopup';
import { useVovavCampaignPopup } from './useVovavCampaignPopup';

const PICTURE_RATIO = 2.44;

/** Tells of the campaign, once, whoever seems to ride where it holds. */
export function VovavCampaignPopup() {
  const navigation = useNavigation();
  const putOff = useSetAtom(hasHiddenPopupForSessionAtom);
  const popup = useVovavCampaignPopup(useQualifiesForPopup());
  const { borderRadii, spacing } = useTheme();
  const window = useWindowDimensions();
  const width = Math.min(window.width, window.height) - 2 * spacing[4];
  if (!popup.shouldMountPopup) return null;

  const close = () => {
    hideVovavCampaignPopup();
    popup.onClosePopup();
  };
  const buy = () => {
    close();
    navigation.navigate(MainAppRoute.VOVAV_CAMPAIGN);
  };
  return (
    <Modal
      isVisible={popup.isOpenPopup}
      onRequestClose={close}
      onModalHide={popup.onHidePopup}
      modalStyle={{ marginHorizontal: spacing[3] }}
      contentStyle={{ alignSelf: 'center', width, borderRadius: borderRadii.md }}
    >
      <DialogBody>
        <Box
          backgroundColor="mint"
          borderTopLeftRadius="md"
          borderTopRightRadius="md"
          alignItems="center"
          justifyContent="flex-end"
          style={{ aspectRatio: PICTURE_RATIO }}
        >
          <TwoCommutersIllustration width={width / 3} />
        </Box>
        <Box margin={3} gap={2}>
          <Text variant="lg" fontWeight="bold" textAlign="center" accessibilityRole="header">
            {text('popup_heading')}
          </Text>
          <Text variant="sm" textAlign="center">
            {text('popup_text')}
          </Text>
        </Box>
      </DialogBody>
      <Box position="absolute" style={{ top: spacing[2], right: spacing[2] }}>
        <CloseButton size="sm" color="darkGrey" onPress={close} />
      </Box>
      <Box flexDirection="row" flexWrap="wrap" marginHorizontal={3} marginBottom={3} gap={2}>
        <Button variant="tertiary" size="md" style={{ flexGrow: 1 }} onPress={() => putOff(true)}>
          {text('maybe_later')}
        </Button>
        <Button variant="primary" size="md" style={{ flexGrow: 1 }} onPress={buy}>
          {text('buy_ticket')}
        </Button>
      </Box>
    </Modal>
  );
}
