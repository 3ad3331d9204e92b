import { getLanguage } from '../../../core/texts/currentLanguage';
import { Box } from '../../../design-system/Box';
import { Heading } from '../../../design-system/Heading';
import { Text } from '../../../design-system/Text';
import { BussAIllustration } from '../../../images/BussAIllustration';
import { Operators } from '../../../travel/trips/ticketEnumerations';
import { CompensationAndDiscount } from './CompensationAndDiscount';
import { CompensationModal, PageButton } from './CompensationModal';
import { compensationTexts as text } from './compensationTexts';
import { getLinkAndInfoText } from './getLinkAndInfoText';
import { RefundOperatorsOverlappingWithTavo } from './RefundOperatorsOverlappingWithTavo';

interface CompensationByOperatorProps {
  isVisible: boolean;
  onClose: () => void;
  operator: { id: string; displayName: string };
}

/** Explains compensation for a season or zone ticket, which depends on the ticket's operator. */
export function CompensationAndDiscountSeasonAndZoneTicketScreen({ operator, ...modal }: CompensationByOperatorProps) {
  if (operator.id === Operators.TAVO) return <CompensationAndDiscount {...modal} />;
  const page = getLinkAndInfoText(operator.id);
  if (operator.id === Operators.VOVAV || operator.id === Operators.SKYSS) {
    return (
      <CompensationModal {...modal}>
        <RefundOperatorsOverlappingWithTavo operator={operator} linkAndInfoTextOperator={page} />
      </CompensationModal>
    );
  }
  return (
    <CompensationModal
      {...modal}
      footer={
        page.address ? (
          <PageButton url={page.address} size="lg">{`${text('go_to_button')}${page.site}`}</PageButton>
        ) : undefined
      }
    >
      <Box alignItems="center" gap={3}>
        <BussAIllustration width={170} />
        <Heading variant="lg" fontWeight="bold" textAlign="center" isScreenTitle>
          {operator.displayName}
        </Heading>
        <Text variant="md" textAlign="center">
          {getTermsText(operator.displayName)}
        </Text>
      </Box>
    </CompensationModal>
  );
}

const suffixes = {
  no: (name: string) => `${name}.`,
  sv: (name: string) => `${name}${name.endsWith('s') ? '' : 's'} webbplats.`,
  en: () => '',
};

export const getTermsText = (operatorName: string): string =>
  text('terms_localticket') + suffixes[getLanguage()](operatorName);
