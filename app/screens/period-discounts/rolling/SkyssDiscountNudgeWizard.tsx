import type { RollingDiscountType } from '../../../travel/period-discounts/rollingDiscountStatus';
import { RollingDiscountNudgeWizard } from './RollingDiscountNudgeWizard';
import { skyssDiscountNudgeTexts } from './rollingDiscountTexts';

const TYPE: RollingDiscountType = 'SKYSS';

export const SkyssDiscountNudgeWizard = () => (
  <RollingDiscountNudgeWizard
    rollingDiscountType={TYPE}
    wizardText1={skyssDiscountNudgeTexts('wizard_1')}
    wizardText2={skyssDiscountNudgeTexts('wizard_2')}
    wizardText3={skyssDiscountNudgeTexts('wizard_3')}
    wizardAccessibilityLabel={skyssDiscountNudgeTexts('wizard_accessibility_label')}
  />
);
