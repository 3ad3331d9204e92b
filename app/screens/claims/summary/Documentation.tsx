import { CompensationAndDiscountStackRoute as Route } from '../../../core/navigation/routes/CompensationAndDiscountStackRoute';
import { Box } from '../../../design-system/Box';
import { Picture } from '../../../design-system/Picture';
import { useClaim } from '../claimRecord';
import { ChangeButton, SummarySection } from './SummarySection';
import { summaryTexts as text } from './summaryTexts';

export function Documentation() {
  const { images, applicationType } = useClaim() ?? {};
  if (!images) return null;
  return (
    <SummarySection title={text('documentation')}>
      {images.map(({ uri, fileName }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same photo can be there twice
        <Box key={`${uri} ${position}`} borderWidth={1} borderColor="silver">
          <Picture source={{ uri }} name={fileName} style={{ width: '100%', height: 190 }} />
        </Box>
      ))}
      <ChangeButton
        route={Route.UPLOAD_EXPENSES_SCREEN}
        params={{ uploadIsMandatory: applicationType === 'DELAY_OR_CANCELLATION' }}
      >
        {text('change_attachments')}
      </ChangeButton>
    </SummarySection>
  );
}
