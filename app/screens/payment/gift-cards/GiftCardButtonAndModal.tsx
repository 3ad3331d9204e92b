import { DialogBox } from '../../../components/dialogs/DialogBox';
import { FramedInput } from '../../../components/fields/FramedInput';
import { StaticMessageBox } from '../../../components/messages/StaticMessageBox';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { paymentEvents } from '../methods/paymentEvents';
import { giftCardTexts as text } from './giftCardTexts';
import type { GiftCardDialog } from './useGiftCardDialog';

interface GiftCardButtonAndModalProps {
  disabled: boolean;
  dialog: GiftCardDialog;
}

/** Adds a card by its code. */
export function GiftCardButtonAndModal({ disabled, dialog }: GiftCardButtonAndModalProps) {
  const { isOpen, open, close, code, setCode, failure, isRunning, submit } = dialog;
  return (
    <>
      <Button
        variant="tertiary"
        size="xs"
        style={{ alignSelf: 'center' }}
        isDisabled={disabled}
        onPress={() => {
          open();
          paymentEvents.ADD_GIFT_CARD_BUTTON();
        }}
      >
        {text('add_gift_card')}
      </Button>
      <DialogBox isVisible={isOpen} onClose={close} header={text('enter_gift_card_code')}>
        <Box gap={2} marginTop={2}>
          {failure ? <StaticMessageBox type="ERROR" markdown={failure} accessibilityLiveRegion="assertive" /> : null}
          <FramedInput
            value={code}
            onChange={setCode}
            onClear={() => setCode('')}
            label={text('gift_card_placeholder')}
            autoCapitalize="none"
            returnKeyType="done"
            onSubmitEditing={submit}
          />
          <Button variant="secondary" size="lg" isLoading={isRunning} isDisabled={!code} onPress={submit}>
            {text('confirm')}
          </Button>
        </Box>
      </DialogBox>
    </>
  );
}
