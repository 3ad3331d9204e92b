import { GreyLine } from '../../../components/layout/GreyLine';
import { LadderfareOutline24Icon } from '../../../design-system/icons';
import { rollingDiscountCardTexts } from '../../period-discounts/rolling/rollingDiscountTexts';
import { stepfareTexts } from '../../period-discounts/stepfareTexts';
import { useShownDiscounts } from '../useShownDiscounts';
import { type SettingsOptionsProps, SettingsSwitch } from './SettingsSwitch';

/** A switch for each of the traveller's discounts. */
export function DiscountOptions(props: SettingsOptionsProps) {
  const { has } = useShownDiscounts();
  const options = [
    { field: 'isLadderfareVisible', isThere: has.stepfare, header: stepfareTexts('ladderfare') },
    { field: 'isReisVisible', isThere: has.reis, header: rollingDiscountCardTexts.REIS('program_title') },
    { field: 'isSkyssDiscountVisible', isThere: has.skyss, header: rollingDiscountCardTexts.SKYSS('program_title') },
  ] as const;
  const shown = options.filter(({ isThere }) => isThere);
  if (shown.length === 0) return null;
  return (
    <>
      {shown.map(({ field, header }) => (
        <SettingsSwitch key={field} {...props} field={field} header={header} icon={<LadderfareOutline24Icon />} />
      ))}
      <GreyLine style={{ opacity: 0.4 }} />
    </>
  );
}
