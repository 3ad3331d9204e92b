import moment from 'moment-timezone';
import { StyleSheet, View } from 'react-native';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { LoopAnimation } from '../../../design-system/base/LoopAnimation';
import { PressArea } from '../../../design-system/base/PressArea';
import { Picture } from '../../../design-system/Picture';
import { Text } from '../../../design-system/Text';
import type { Ticket } from '../../../travel/trips/olderTicket';
import { isExpired, isValid } from '../../../travel/trips/olderTicketRules';
import type { ValidationData } from '../../../travel/trips/ValidationData';
import { olderInspectionTexts as text } from './olderInspectionTexts';

interface ValidationImageProps {
  ticket: Ticket;
  validationData: ValidationData;
  onToggleQrCode: () => void;
  onError: () => void;
}

/** Duration of one fade, in milliseconds. */
const USUAL_SPEED = 500;

/** The picture of the day in a frame that fades in and out, which a screenshot can't imitate. */
export function ValidationImage({ ticket, validationData, onToggleQrCode, onError }: ValidationImageProps) {
  const { validationImage, validationImageColor, validationImageSpeed } = validationData;
  const isActive = isValid(ticket);
  const isOver = isExpired(ticket);
  return (
    <PressArea
      accessibilityRole="button"
      accessibilityLabel={`${text('picture_of_the_day')}. ${text('ticket_inspection_press_to_show_qr')}`}
      onPress={onToggleQrCode}
      style={{ alignItems: 'center', gap: 10, paddingTop: isActive ? 0 : 40 }}
    >
      <View>
        <LoopAnimation
          isEssential
          keyframes={{ '0%': { opacity: 1 }, '50%': { opacity: 0 }, '100%': { opacity: 1 } }}
          duration={2 * (validationImageSpeed || USUAL_SPEED)}
          style={{ padding: 15, backgroundColor: validationImageColor || 'white' }}
        >
          <Picture
            source={{ uri: `data:image/png;base64,${validationImage}` }}
            resizeMode="contain"
            onError={onError}
            style={{ width: 100, height: 100 }}
          />
        </LoopAnimation>
        {isActive ? null : (
          <View style={[StyleSheet.absoluteFill, { alignItems: 'center', justifyContent: 'center' }, veil]}>
            <Text variant="md" textAlign="center">
              {text(isOver ? 'expired' : 'ticket_inspection_valid_from')}
            </Text>
            {isOver ? null : (
              <Text variant="xl-display" fontWeight="bold">
                {getFormattedDate(moment(ticket.validFrom), DateFormat.Time)}
              </Text>
            )}
          </View>
        )}
      </View>
      <Text variant="sm" color="dimGrey" textAlign="center">
        {text('ticket_inspection_press_to_show_qr')}
      </Text>
    </PressArea>
  );
}

const veil = { backgroundColor: 'rgba(255, 255, 255, 0.8)' };
