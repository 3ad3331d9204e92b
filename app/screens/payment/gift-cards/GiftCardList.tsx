import moment from 'moment-timezone';
import { BaseCard } from '../../../design-system/BaseCard';
import { Box } from '../../../design-system/Box';
import { getCardStyles } from '../../../design-system/base/cardStyles';
import { PressArea } from '../../../design-system/base/PressArea';
import { Checkbox } from '../../../design-system/Checkbox';
import { Text } from '../../../design-system/Text';
import type { GiftCard } from '../api/paymentRecords';
import { paymentEvents } from '../methods/paymentEvents';
import { addCurrencyNOK, getItemByValueCode } from './giftCardShares';
import { giftCardTexts as text } from './giftCardTexts';
import type { GiftCards } from './useGiftCardsState';

export function GiftCardList({ giftCards, isDisabled }: { giftCards: GiftCards; isDisabled: boolean }) {
  const { isEnabled, giftCardsState, toggle } = giftCards;
  const { activeGiftCards, selectedGiftCards, usedCodeAmounts, remainingAmountToPay } = giftCardsState;
  if (!isEnabled || activeGiftCards.length === 0) return null;
  return (
    <Box gap={2}>
      {activeGiftCards.map((card) => {
        const isChecked = getItemByValueCode(card.valueCode, selectedGiftCards) !== undefined;
        const isUseless = card.remainingAmountInOere === 0 || (remainingAmountToPay === 0 && !isChecked);
        return (
          <GiftCardCheckbox
            key={card.valueCode}
            giftcard={card}
            isChecked={isChecked}
            disabled={isDisabled || isUseless}
            amountUsed={getItemByValueCode(card.valueCode, usedCodeAmounts)?.amount}
            remainingAmountToPay={remainingAmountToPay}
            onPress={() => {
              toggle(card);
              paymentEvents.TOGGLE_GIFT_CARD_CHECBOX();
            }}
          />
        );
      })}
    </Box>
  );
}

interface GiftCardCheckboxProps {
  giftcard: GiftCard;
  isChecked: boolean;
  onPress: () => void;
  disabled: boolean;
  amountUsed: number | undefined;
  remainingAmountToPay: number;
}

/** The whole card can be pressed, but screen readers and the keyboard only see its checkbox. */
function GiftCardCheckbox({
  giftcard: { remainingAmountInOere: balance, validUntil },
  isChecked,
  onPress,
  disabled,
  amountUsed,
  remainingAmountToPay,
}: GiftCardCheckboxProps) {
  const color = disabled ? 'dimGrey' : 'darkGrey';
  return (
    <PressArea accessible={false} radius="md" isDisabled={disabled} onPress={onPress}>
      {(isPressed) => (
        <BaseCard
          {...getCardStyles({ variant: 'floating', isPressed, isDisabled: disabled, isSelected: isChecked }).container}
          padding={2}
        >
          <Checkbox name="giftcard" isChecked={isChecked} isDisabled={disabled} onChange={onPress}>
            <Text variant="sm" color={color}>
              {`${text('use_gift_card')} ${addCurrencyNOK(balance)}`}
              {amountUsed ? (
                <Text variant="sm" color="pine">
                  {`: ${addCurrencyNOK(Math.max(balance - amountUsed, 0))} ${text('remaining')}`}
                </Text>
              ) : null}
            </Text>
            <Text variant="sm" color={color}>
              {`${text('valid_until')} ${moment(validUntil).format('DD. MM. YYYY')}`}
            </Text>
            {isChecked && remainingAmountToPay > 0 ? (
              <Text variant="xs" color={color}>
                {text('remaining_amount')(addCurrencyNOK(remainingAmountToPay))}
              </Text>
            ) : null}
          </Checkbox>
        </BaseCard>
      )}
    </PressArea>
  );
}
