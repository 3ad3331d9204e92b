import { setBooleanForLadderfareModal } from './closedLadderfareModal';
import { LadderfareNotice } from './LadderfareNotice';
import { ladderfareTexts as text } from './ladderfareTexts';

interface LadderfareModalProps {
  isVisible: boolean;
  onClose: () => void;
  onContinue: () => void;
}

/** Warns that low fares give no discount for the period. */
export const LadderfareModal = (props: LadderfareModalProps) => (
  <LadderfareNotice
    {...props}
    onDontShowAgain={(isTicked) => setBooleanForLadderfareModal(!isTicked)}
    texts={{
      title: text('no_ladderfare_on_lowfare_title'),
      text: text('no_ladderfare_on_lowfare_text'),
      checkbox: text('no_ladderfare_on_lowfare_checkbox'),
    }}
  />
);
