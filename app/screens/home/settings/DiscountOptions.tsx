import type { SettingsState } from '../../../core/home-settings/SettingsState';
import { LadderfareOutline24Icon } from '../../../design-system/icons';
import { rollingDiscountCardTexts } from '../../period-discounts/rolling/rollingDiscountTexts';
import { stepfareTexts } from '../../period-discounts/stepfareTexts';
import { useShownDiscounts } from '../useShownDiscounts';
import { HomeScreenOption } from './HomeScreenOption';

interface DiscountOptionsProps {
  choice: SettingsState;
  onChange: (choice: SettingsState) => void;
}

/** A switch for each discount that the traveller has. */
export function DiscountOptions({ choice, onChange }: DiscountOptionsProps) {
  const { has } = useShownDiscounts();
  const options = [
    { field: 'isLadderfareVisible', isThere: has.stepfare, header: stepfareTexts('ladderfare') },
    { field: 'isReisVisible', isThere: has.reis, header: rollingDiscountCardTexts.REIS('program_title') },
    { field: 'isSkyssDiscountVisible', isThere: has.skyss, header: rollingDiscountCardTexts.SKYSS('program_title') },
  ] as const;
  return options
    .filter(({ isThere }) => isThere)
    .map(({ field, header }) => (
      <HomeScreenOption
        key={field}
        header={header}
        icon={<LadderfareOutline24Icon />}
        checked={choice[field]}
        onPress={() => onChange({ ...choice, [field]: !choice[field] })}
      />
    ));
}
