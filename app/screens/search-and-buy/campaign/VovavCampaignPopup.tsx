import { useSetAtom } from 'jotai';
import { PicturePopup } from '../../../components/dialogs/PicturePopup';
import { useUninvitedPopup } from '../../../components/dialogs/useUninvitedPopup';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import {
  getHasClosedVovavCampaignPopup,
  hideVovavCampaignPopup,
} from '../../../travel/period-products/closedVovavCampaign';
import { useTravelPlannerFrontSearchField } from '../../../travel/search/useTravelPlannerFrontSearchField';
import { TwoCommutersIllustration } from '../../places/illustrations/TwoCommutersIllustration';
import { hasHiddenPopupForSessionAtom, useQualifiesForPopup } from './useQualifiesForPopup';
import { vovavCampaignTexts as text } from './vovavCampaignTexts';

const PICTURE_RATIO = 2.44;

/** Announces the campaign once, to travellers who probably travel in its area. */
export function VovavCampaignPopup() {
  const navigation = useNavigation();
  const putOff = useSetAtom(hasHiddenPopupForSessionAtom);
  const { isSearchFieldExpanded } = useTravelPlannerFrontSearchField();
  const popup = useUninvitedPopup({
    isWanted: useQualifiesForPopup(),
    getHasClosed: getHasClosedVovavCampaignPopup,
    isHeldBack: isSearchFieldExpanded,
  });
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
    <PicturePopup
      isVisible={popup.isOpenPopup}
      onClose={close}
      onHide={popup.onHidePopup}
      renderPicture={renderPicture}
      heading={text('popup_heading')}
      text={text('popup_text')}
      laterText={text('maybe_later')}
      onLater={() => putOff(true)}
      acceptText={text('buy_ticket')}
      onAccept={buy}
    />
  );
}

const renderPicture = (width: number) => (
  <Box
    backgroundColor="mint"
    borderTopLeftRadius="md"
    borderTopRightRadius="md"
    alignItems="center"
    justifyContent="flex-end"
    marginBottom={3}
    style={{ aspectRatio: PICTURE_RATIO }}
  >
    <TwoCommutersIllustration width={width / 3} />
  </Box>
);
