import { Box } from '../../../design-system/Box';
import { Heading } from '../../../design-system/Heading';
import { Text } from '../../../design-system/Text';
import { TogAIllustration } from '../../../images/TogAIllustration';
import { compensationPages } from '../../../platform/buildSettings';
import { CompensationModal, PageButton } from './CompensationModal';
import { compensationTexts as text } from './compensationTexts';

interface CompensationAndDiscountProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Explains compensation for late or cancelled trains of this operator. */
export const CompensationAndDiscount = (props: CompensationAndDiscountProps) => (
  <CompensationModal
    {...props}
    footer={
      <PageButton url={compensationPages.TAVO.address} size="lg">
        {text('compensation_button')}
      </PageButton>
    }
  >
    <Box alignItems="center">
      <TogAIllustration width={170} />
    </Box>
    <Heading variant="lg" fontWeight="bold" isScreenTitle>
      {text('compensation_header')}
    </Heading>
    <Heading variant="md" fontWeight="bold">
      {text('compensation_subheader')}
    </Heading>
    <Box gap={1}>
      <Text variant="sm">{text('compensation_text')}</Text>
      <BulletPoint text={text('compensation_bulletpoint1')} />
      <BulletPoint text={text('compensation_bulletpoint2')} />
    </Box>
    <Text variant="sm">{text('payment_error')}</Text>
  </CompensationModal>
);

const BulletPoint = ({ text }: { text: string }) => (
  <Box flexDirection="row" gap={2}>
    <Text variant="sm" aria-hidden>
      ▪
    </Text>
    <Text variant="sm" flex={1}>
      {text}
    </Text>
  </Box>
);
