import { CompensationAndDiscountStackRoute as Route } from '../../../core/navigation/routes/CompensationAndDiscountStackRoute';
import { Text } from '../../../design-system/Text';
import { useClaim } from '../claimRecord';
import { ChangeButton, SummarySection } from './SummarySection';
import { summaryTexts as text } from './summaryTexts';

export function Description() {
  const description = useClaim()?.description;
  if (!description) return null;
  return (
    <SummarySection title={text('description')}>
      <Text variant="sm">{description}</Text>
      <ChangeButton route={Route.DESCRIBE_SCREEN}>{text('change_description')}</ChangeButton>
    </SummarySection>
  );
}
