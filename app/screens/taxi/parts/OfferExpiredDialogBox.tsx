/*
 * Fills the general OK dialog with the texts for an expired offer; visibility and callbacks come
 * from the caller.
 */
import { taxiTexts } from '../taxiTexts';
import { OkDialog } from './OkDialog';

interface OfferExpiredDialogBoxProps {
  isVisible: boolean;
  /** Called however the dialog is closed. */
  onPress: () => void;
  onHide?: () => void;
}

export const OfferExpiredDialogBox = (props: OfferExpiredDialogBoxProps) => (
  <OkDialog {...props} header={taxiTexts('expired_offer_header')} text={taxiTexts('expired_offer_text')} />
);
