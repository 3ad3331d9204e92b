import type { Moment } from 'moment-timezone';
import type { ReactNode } from 'react';
import { CancelButtonCircular } from '../../../../components/buttons/CancelButtonCircular';
import { PlatformAwareTouchableOpacity } from '../../../../components/buttons/PlatformAwareTouchableOpacity';
import { colors } from '../../../../components/colors';
import { getDayOrFormattedDate } from '../../../../core/formatting/days';
import { capitalizeFirstLetter } from '../../../../core/texts/textCase';
import { Box } from '../../../../design-system/Box';
import { LARGEST_IN_BAR } from '../../../../design-system/base/useTextGrowth';
import { Text } from '../../../../design-system/Text';
import { seatReservationTexts as text } from '../../seatReservationTexts';

interface ModalHeaderContentProps {
  arrivalStation: string;
  leftButton: {
    onPress: (() => void) | undefined;
    /** For screen readers, because the button only shows an icon. */
    accessibilityHint: string;
    component: ReactNode;
  };
  onPressCloseButton?: () => void;
  date: Moment;
}

const BUTTON = 45;

/** Destination and date, between a button and the close button. */
export function ModalHeaderContent({ arrivalStation, leftButton, onPressCloseButton, date }: ModalHeaderContentProps) {
  return (
    <Box flexDirection="row" alignItems="center" gap={2} paddingHorizontal={2} paddingVertical={1}>
      <PlatformAwareTouchableOpacity
        onPress={leftButton.onPress}
        accessibilityLabel={leftButton.accessibilityHint}
        style={{
          width: BUTTON,
          height: BUTTON,
          borderRadius: BUTTON / 2,
          borderWidth: 1,
          borderColor: colors.blueGrey60,
          alignItems: 'center',
          justifyContent: 'center',
        }}
      >
        {leftButton.component}
      </PlatformAwareTouchableOpacity>
      <Text accessibilityRole="header" isScreenTitle variant="md" flex={1} maxFontSizeMultiplier={LARGEST_IN_BAR}>
        {`${text('to')} `}
        <Text fontWeight="bold">{arrivalStation}</Text>
        {`\n${capitalizeFirstLetter(getDayOrFormattedDate(date))}`}
      </Text>
      {onPressCloseButton ? <CancelButtonCircular onPress={onPressCloseButton} /> : null}
    </Box>
  );
}
