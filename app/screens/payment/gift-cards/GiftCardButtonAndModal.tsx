import { useRef, useState } from 'react';
import { DialogBox } from '../../../components/dialogs/DialogBox';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { FramedInput } from '../../../components/fields/FramedInput';
import { StaticMessageBox } from '../../../components/messages/StaticMessageBox';
import { getTavoErrorMessageOrDefaultText } from '../../../core/http/TavoError';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { getGiftCard } from '../api/paymentApi';
import type { GiftCard } from '../api/paymentRecords';
import { paymentEvents } from '../methods/paymentEvents';
import { saveGiftCardCode } from './giftCardCodes';
import { getItemByValueCode } from './giftCardShares';
import { giftCardTexts as text } from './giftCardTexts';
import type { GiftCards } from './useGiftCardsState';

interface GiftCardButtonAndModalProps {
  disabled: boolean;
  giftCards: GiftCards;
}

/** Adds a card by its code. */
export function GiftCardButtonAndModal({ disabled, giftCards }: GiftCardButtonAndModalProps) {
  const dialog = useDisclosure();
  const { code, setCode, failure, isRunning, submit, reset } = useGiftCardLookup(giftCards, dialog.onClose);
  const close = () => {
    reset();
    dialog.onClose();
  };
  return (
    <>
      <Button
        variant="tertiary"
        size="xs"
        style={{ alignSelf: 'center' }}
        isDisabled={disabled}
        onPress={() => {
          reset();
          dialog.onOpen();
          paymentEvents.ADD_GIFT_CARD_BUTTON();
        }}
      >
        {text('add_gift_card')}
      </Button>
      <DialogBox isVisible={dialog.isOpen} onClose={close} header={text('enter_gift_card_code')}>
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

/** Codes are often copied with blanks between their digits. */
const withoutBlanks = (code: string) => code.replace(/\s/g, '');

function getRefusal({ status }: GiftCard): string | undefined {
  if (status === 'ACTIVATED') return undefined;
  return text(status === 'EXPIRED' ? 'gift_card_expired' : 'generic_gift_card_error');
}

function useGiftCardLookup({ giftCardsState, addGiftCard }: GiftCards, onAdded: () => void) {
  const [code, setCode] = useState('');
  const [failure, setFailure] = useState<string>();
  const [isRunning, setIsRunning] = useState(false);
  /** What comes after the dialog was closed is too late. */
  const lookup = useRef(0);
  const isKnown = (valueCode: string) => getItemByValueCode(valueCode, giftCardsState.activeGiftCards) !== undefined;

  const fail = (message: string | undefined) => {
    setIsRunning(false);
    setFailure(message);
  };
  const reset = () => {
    lookup.current += 1;
    setCode('');
    fail(undefined);
  };
  const submit = async () => {
    if (!code || isRunning) return;
    if (isKnown(code)) return fail(text('already_added_gift_card'));
    lookup.current += 1;
    const own = lookup.current;
    setFailure(undefined);
    setIsRunning(true);
    try {
      const card = await getGiftCard(code);
      if (own !== lookup.current) return;
      const refusal = isKnown(card.valueCode) ? text('already_added_gift_card') : getRefusal(card);
      if (refusal) return fail(refusal);
      saveGiftCardCode(card.valueCode);
      addGiftCard(card);
      reset();
      onAdded();
    } catch (error) {
      if (own === lookup.current) fail(getTavoErrorMessageOrDefaultText(text('generic_gift_card_error'), error));
    }
  };
  return { code, setCode: (typed: string) => setCode(withoutBlanks(typed)), failure, isRunning, submit, reset };
}
