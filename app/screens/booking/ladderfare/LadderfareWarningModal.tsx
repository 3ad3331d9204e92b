import { setIsLadderfareWarningModalPermanentlyHidden } from './closedLadderfareWarning';
import { LadderfareNotice } from './LadderfareNotice';
import { ladderfareTexts as text } from './ladderfareTexts';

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
    }}
  />
);
