import { useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { PressArea } from '../../../design-system/base/PressArea';
import { Text } from '../../../design-system/Text';
import { QrCode } from '../code/QrCode';
import { isStaffSwipe, type Touch } from './isStaffSwipe';
import { olderInspectionTexts as text } from './olderInspectionTexts';

interface ValidationContainerForQRProps {
  data: string;
  qrCodeSize: number;
  isTicketScannedByStaff: boolean;
  onTicketScannedByStaff: () => void;
  /** Undefined when there is no picture to go back to. */
  onToggleQrCode: (() => void) | undefined;
}

/** The code of an older ticket. */
export function ValidationContainerForQR({
  data,
  qrCodeSize,
  isTicketScannedByStaff,
  onTicketScannedByStaff,
  onToggleQrCode,
}: ValidationContainerForQRProps) {
  const { width } = useWindowDimensions();
  const start = useRef<Touch>(undefined);
  const code = <QrCode value={data} size={qrCodeSize} />;
  return (
    <View
      onStartShouldSetResponder={() => !isTicketScannedByStaff}
      onResponderGrant={({ nativeEvent: { pageX, pageY, timestamp } }) => {
        start.current = { pageX, pageY, timestamp };
      }}
      onResponderRelease={({ nativeEvent }) => {
        if (start.current && isStaffSwipe(start.current, nativeEvent, width)) onTicketScannedByStaff();
      }}
      style={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 18 }}
    >
      {isTicketScannedByStaff ? (
        <Text
          variant="xl-display"
          fontWeight="bold"
          color="brightRed"
          textAlign="center"
          accessibilityLiveRegion="polite"
        >
          {text('ticket_inspection_scanned_by_staff')}
        </Text>
      ) : null}
      {onToggleQrCode ? (
        <PressArea accessibilityRole="imagebutton" accessibilityLabel={text('qr_code')} onPress={onToggleQrCode}>
          {code}
        </PressArea>
      ) : (
        <View accessible accessibilityRole="image" accessibilityLabel={text('qr_code')}>
          {code}
        </View>
      )}
      {onToggleQrCode ? (
        <Text variant="sm" color="dimGrey" textAlign="center">
          {text('ticket_inspection_press_to_show_image')}
        </Text>
      ) : null}
    </View>
  );
}
