import { useState } from 'react';
import { useRetry } from '../../../core/remoteData/failedReads';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';
import type { TicketValidation } from '../../../travel/trips/trip';
import { inspectionTexts } from '../inspectionTexts';
import { PDFModal } from './PDFModal';
import { ReferenceNumber } from './ValidationDataLoaded';

interface ValidationDataFailedProps {
  /** Used to show the ticket's PDF instead. */
  ticket: Pick<TicketValidation, 'ticketId' | 'pdfUrl'> | undefined;
  /** Lets the inspector look up the ticket by hand. */
  referenceNumber: string | undefined;
  onRetry: () => void;
}

/** Shown when the code can't be loaded: offers the PDF, the reference number and a retry. */
export function ValidationDataFailed({ ticket, referenceNumber, onRetry }: ValidationDataFailedProps) {
  const [hasPdfFailed, setHasPdfFailed] = useState(false);
  useRetry(hasPdfFailed, () => setHasPdfFailed(false));
  return (
    <Box alignItems="center" gap={3} style={{ padding: 36 }}>
      {referenceNumber ? (
        <Box>
          <Text variant="sm" textAlign="center" aria-hidden>
            {inspectionTexts('reference_number')}
          </Text>
          <ReferenceNumber id={referenceNumber} />
        </Box>
      ) : null}
      {ticket?.pdfUrl && !hasPdfFailed ? (
        <PDFModal ticketId={ticket.ticketId} pdfUrl={ticket.pdfUrl} setHasError={setHasPdfFailed} />
      ) : (
        <Text variant="md" textAlign="center" accessibilityLiveRegion="polite">
          {ticket?.pdfUrl ? inspectionTexts('pdf_info')(true) : inspectionTexts('missing_validation_season_ticket')}
        </Text>
      )}
      <Button variant="secondary" size="md" onPress={onRetry}>
        {inspectionTexts('validation_data_failed_button')}
      </Button>
    </Box>
  );
}
