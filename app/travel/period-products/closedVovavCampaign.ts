import { createStoredFlag } from '../../core/storage/createStoredFlag';

// What can't be read counts as closed: better no advertisement than one that comes back for ever.
const isCardClosed = createStoredFlag('@HAS_CLOSED_VOVAV_CAMPAIGN_CARD:key', false, true);
const isPopupClosed = createStoredFlag('@HAS_CLOSED_VOVAV_CAMPAIGN_POPUP:key', false, true);

export const getHasClosedVovavCampaignCard = isCardClosed.read;
export const hideVovavCampaignCard = () => isCardClosed.write(true);
export const resetVovavCampaignCard = () => isCardClosed.write(false);

export const getHasClosedVovavCampaignPopup = isPopupClosed.read;
export const hideVovavCampaignPopup = () => isPopupClosed.write(true);
export const resetVovavCampaignPopup = () => isPopupClosed.write(false);
