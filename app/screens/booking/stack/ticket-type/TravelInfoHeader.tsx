import type { ReactElement } from 'react';
import { Chevron } from '../../../../components/buttons/Chevron';
import { Box } from '../../../../design-system/Box';
import { PressArea } from '../../../../design-system/base/PressArea';
import { Text } from '../../../../design-system/Text';
import { bookingStackTexts } from '../bookingStackTexts';
import { FromToText } from './FromToText';

export interface TravelInfoHeaderProps {
  id: string;
  /** Called with an empty string to collapse all rows. */
  setExpandedId: (id: string) => void;
  isExpanded: boolean;
  fromText: string;
  toText: string;
  isRoundTrip: boolean;
  hasMultiple: boolean;
  showWarning: boolean;
  warningText: string;
  selectedChoice?: string | undefined;
  lineTagIcon?: ReactElement | undefined;
}

/** The header of a collapsible row, or a plain heading for the only row of a journey. */
export function TravelInfoHeader({
  id,
  setExpandedId,
  isExpanded,
  fromText,
  toText,
  isRoundTrip,
  hasMultiple,
  showWarning,
  warningText,
  selectedChoice,
  lineTagIcon,
}: TravelInfoHeaderProps) {
  const isInteractive = hasMultiple || isRoundTrip;
  const stretch = `${fromText}-${toText}`;
  const choice = isExpanded ? undefined : selectedChoice;
  const action = bookingStackTexts(isExpanded ? 'close' : 'open');
  const content = (
    <Box flexDirection="row" alignItems="center" gap={2} paddingHorizontal={3} paddingVertical={2} minHeight={54}>
      {lineTagIcon}
      <Box flex={1}>
        <FromToText from={fromText} to={toText} />
        {choice && <Text variant="sm">{choice}</Text>}
      </Box>
      {isInteractive && <Chevron size={24} isFlipped={isExpanded} />}
    </Box>
  );
  return (
    <>
      {isInteractive ? (
        <PressArea
          accessibilityRole="button"
          accessibilityLabel={`${stretch} ${action}`}
          accessibilityValue={choice ? { text: choice } : undefined}
          accessibilityState={{ expanded: isExpanded }}
          feedback="dim"
          onPress={() => setExpandedId(isExpanded ? '' : id)}
        >
          {content}
        </PressArea>
      ) : (
        <Box accessible accessibilityRole="header" accessibilityLabel={stretch}>
          {content}
        </Box>
      )}
      {showWarning && (
        <Box
          backgroundColor="lightRed"
          borderRadius="sm"
          marginHorizontal={3}
          marginBottom={2}
          padding={2}
          accessibilityRole="alert"
          accessibilityLiveRegion="polite"
        >
          <Text variant="sm">{warningText}</Text>
        </Box>
      )}
    </>
  );
}
