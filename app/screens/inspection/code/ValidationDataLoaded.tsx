import moment from 'moment-timezone';
import { useState } from 'react';
import { Pressable, Vibration } from 'react-native';
import { DialogBox } from '../../../components/dialogs/DialogBox';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { Box } from '../../../design-system/Box';
import { SuccessOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import type { TicketValidation } from '../../../travel/trips/trip';
import type { ValidationData } from '../../../travel/trips/ValidationData';
import { inspectionEvents } from '../inspectionEvents';
import { inspectionTexts } from '../inspectionTexts';
import { SlideButton } from '../scan/SlideButton';
import { type ScannedTicket, setTicketAsScanned } from '../scan/scannedTickets';
import { isMultiModalTicketValidation } from '../validationKinds';
import { ValidationDataWithImage } from './ValidationDataWithImage';
import { ValidationDataWithoutImage } from './ValidationDataWithoutImage';

interface ValidationDataLoadedProps {
  validationData: ValidationData;
  ticketValidation: TicketValidation;
  isActive: boolean;
  scannedTicketFromStorage: ScannedTicket | undefined;
}

/** The picture or code for the inspector, who can mark the ticket as scanned with a long press. */
export function ValidationDataLoaded({
  validationData,
  ticketValidation,
  isActive,
  scannedTicketFromStorage,
}: ValidationDataLoadedProps) {
  const dialog = useDisclosure();
  const [scannedTicket, setScannedTicket] = useState(scannedTicketFromStorage);
  const hasPicture = Boolean(validationData.validationImage);
  const [qrCodeIsVisible, setQrCodeIsVisible] = useState(!hasPicture);

  const toggle = () => {
    if (!hasPicture || !(validationData.qrCode || validationData.qrCodeImage)) return;
    inspectionEvents.INSPECTION_TOGGLE_QR_WITH_TICKET();
    setQrCodeIsVisible(!qrCodeIsVisible);
  };
  const openDialog = () => {
    if (scannedTicket || !isMultiModalTicketValidation(ticketValidation)) return;
    Vibration.vibrate(200);
    dialog.onOpen();
    inspectionEvents.INSPECTION_SCAN_MODAL_OPENED();
  };
  const scan = async () => {
    setScannedTicket(await setTicketAsScanned(ticketValidation.ticketId));
    inspectionEvents.INSPECTION_TICKET_SCANNED();
    setTimeout(dialog.onClose, 500);
  };

  return (
    <Pressable
      accessible={false}
      focusable={false}
      onPress={toggle}
      onLongPress={openDialog}
      style={{ alignItems: 'center', padding: 12 }}
    >
      {scannedTicket ? <ScannedMark scannedTime={scannedTicket.scannedTime} /> : null}
      {hasPicture ? (
        <ValidationDataWithImage
          validationData={validationData}
          ticketValidation={ticketValidation}
          isActive={isActive}
          qrCodeIsVisible={qrCodeIsVisible}
          setQrCodeIsVisible={setQrCodeIsVisible}
        />
      ) : (
        <ValidationDataWithoutImage validationData={validationData} />
      )}
      <ReferenceNumber
        id={ticketValidation.distributionReference?.id ?? ''}
        isVisible={qrCodeIsVisible || !hasPicture}
      />
      <DialogBox isVisible={dialog.isOpen} onClose={dialog.onClose} header={inspectionTexts('scan_ticket')}>
        <Text variant="sm" textAlign="center" marginBottom={6}>
          {inspectionTexts('check_ticket_description')}
        </Text>
        <Box alignItems="center">
          <SlideButton onScanTicket={scan} />
        </Box>
      </DialogBox>
    </Pressable>
  );
}

const ScannedMark = ({ scannedTime }: { scannedTime: string }) => (
  <Box flexDirection="row" alignItems="center" gap={1} style={{ marginBottom: 12 }}>
    <SuccessOutline24Icon />
    <Text variant="sm" flexShrink={1}>
      {`${inspectionTexts('scanned')} ${getFormattedDate(moment(scannedTime), DateFormat.WeekdayDateTimeForTables)}`}
    </Text>
  </Box>
);

/** Keeps its space when invisible. */
export const ReferenceNumber = ({ id, isVisible = true }: { id: string; isVisible?: boolean }) => (
  <Text
    variant="sm"
    fontWeight="bold"
    textAlign="center"
    marginTop={2}
    opacity={isVisible ? 1 : 0}
    accessibilityLabel={`${inspectionTexts('reference_number')}: ${id}`}
  >
    {id}
  </Text>
);
