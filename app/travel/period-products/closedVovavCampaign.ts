import { createStoredFlag } from '../../core/storage/createStoredFlag';

// If the stored value can't be read, the campaign counts as closed, or it might come back after every start.
const isCardClosed = createStoredFlag('@HAS_CLOSED_VOVAV_CAMPAIGN_CARD:key', false, true);
const isPopupClosed = createStoredFlag('@HAS_CLOSED_VOVAV_CAMPAIGN_POPUP:key', false, true);

export const getHasClosedVovavCampaignCard = isCardClosed.read;
export const hideVovavCampaignCard = () => isCardClosed.write(true);
export const resetVovavCampaignCard = () => isCardClosed.write(false);

export const getHasClosedVovavCampaignPopup = isPopupClosed.read;
export const hideVovavCampaignPopup = () => isPopupClosed.write(true);
export const resetVovavCampaignPopup = () => isPopupClosed.write(false);
