import { useState } from 'react';
import { FramedInput } from '../../../../components/fields/FramedInput';
import { Box } from '../../../../design-system/Box';
import { Button } from '../../../../design-system/Button';
import { FilterChip } from '../../../../design-system/FilterChip';
import { IconButton } from '../../../../design-system/IconButton';
import { AddOutline24Icon, CampaignFill24Icon, CloseOutline24Icon } from '../../../../design-system/icons';
import { noPromoCode, type PromoCodeState, PromoCodeStateType } from '../../../../travel/search-fields/promoCodeState';
import { searchFormTexts } from '../searchFormTexts';

interface PromotionCodeInputProps {
  internalPromoCodeState: PromoCodeState;
  onInternalPromoCodeStateChange: (state: PromoCodeState) => void;
}

/** Shows a link to add a code, then the input field, then the code in use. */
export function PromotionCodeInput({
  internalPromoCodeState,
  onInternalPromoCodeStateChange: change,
}: PromotionCodeInputProps) {
  const { type, promoCode } = internalPromoCodeState;
  const [text, setText] = useState(promoCode);
  if (type === PromoCodeStateType.NotApplied) {
    return (
      <Button
        variant="ghost"
        size="sm"
        alignSelf="flex-start"
        leftIcon={<AddOutline24Icon />}
        onPress={() => change({ type: PromoCodeStateType.Input, promoCode: '' })}
      >
        {searchFormTexts('add_campaign_code')}
      </Button>
    );
  }
  if (type === PromoCodeStateType.Applied) {
    const remove = () => {
      setText('');
      change(noPromoCode);
    };
    return (
      <Box alignSelf="flex-start">
        <FilterChip size="lg" variant="floating" icon={<CampaignFill24Icon color="darkTeal" />} onRemove={remove}>
          {promoCode}
        </FilterChip>
      </Box>
    );
  }
  const applyCode = () => {
    const code = text.replace(/\s/g, '');
    setText(code);
    change(code ? { type: PromoCodeStateType.Applied, promoCode: code } : noPromoCode);
  };
  return (
    <Box gap={1}>
      <FramedInput
        label={searchFormTexts('add_campaign_code')}
        value={text}
        onChange={setText}
        autoCorrect={false}
        spellCheck={false}
        rightIcon={
          <IconButton
            variant="ghost"
            size="sm"
            icon={<CloseOutline24Icon />}
            accessibilityLabel={searchFormTexts('accesibility_remove_input_field_text')}
            onPress={() => setText('')}
          />
        }
      />
      <Button variant="secondary" size="sm" alignSelf="flex-start" onPress={applyCode}>
        {searchFormTexts('use_code')}
      </Button>
    </Box>
  );
}
