import { LadderfareNotice } from '../../ladderfare/LadderfareNotice';
import { bookingStackTexts as text } from '../bookingStackTexts';
import { setIsLadderfareWarningModalPermanentlyHidden } from './ladderfareWarningSetting';

interface LadderfareWarningModalProps {
  isVisible: boolean;
  onClose: () => void;
  onContinue: () => void;
}

/** Warns that the cheapest ticket gives no discount for the period, before it is chosen. */
export const LadderfareWarningModal = (props: LadderfareWarningModalProps) => (
  <LadderfareNotice
    {...props}
    onDontShowAgain={setIsLadderfareWarningModalPermanentlyHidden}
    texts={{
      title: text('no_ladderfare_on_non_flex_title'),
      text: text('no_ladderfare_on_non_flex_text'),
      checkbox: text('no_ladderfare_on_non_flex_checkbox'),
      cancel: text('cancel'),
      continue: text('continue'),
    }}
  />
);
