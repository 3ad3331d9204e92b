/*
 * Draws one notice as a closeable box of the important-message type, under a grey heading badge if
 * asked for. Closing the box passes the same notice to the function from `useHideTickerMessage`,
 * so what is hidden is remembered in shared state and not in this component. A notice whose date
 * can't be read is still drawn, just without the date.
 */
import moment from 'moment-timezone';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { DateFormat, getFormattedDate } from '../../core/formatting/DateFormat';
import { Badge } from '../../design-system/Badge';
import { Box } from '../../design-system/Box';
import { CloseableMessageBox } from './CloseableMessageBox';
import { MessageBoxType } from './MessageBoxType';
import { messageBoxTexts } from './messageBoxTexts';
import { type TickerMessage, useHideTickerMessage } from './tickerMessages';

interface TickerMessageBoxProps {
  tickerMessage: TickerMessage;
  /** Draws a heading above the box. */
  showHomeScreenTitle?: boolean;
  /**
   * May be a nested array. It is flattened to find the horizontal margin, so that the heading
   * lines up with the box.
   */
  style?: StyleProp<ViewStyle>;
}

/** An operational notice. Once closed it stays hidden on all screens. */
export function TickerMessageBox({ tickerMessage, showHomeScreenTitle = false, style }: TickerMessageBoxProps) {
  const hideTickerMessage = useHideTickerMessage();
  // moment gives an invalid value instead of throwing on text it can't parse, so `isValid()`
  // decides below whether a date is passed on.
  const publishedAt = moment(tickerMessage.publishedAt);
  const handleHideTickerMessagePressed = () => hideTickerMessage(tickerMessage);
  return (
    <>
      {showHomeScreenTitle ? (
        <Box marginBottom={2} style={{ marginHorizontal: StyleSheet.flatten(style)?.marginHorizontal }}>
          <Badge colorScheme="grey" size="md" alignSelf="flex-start" accessibilityRole="header">
            {messageBoxTexts('messages')}
          </Badge>
        </Box>
      ) : null}
      <CloseableMessageBox
        key={tickerMessage.id}
        type={MessageBoxType.IMPORTANT_MESSAGE}
        title={tickerMessage.title}
        markdown={tickerMessage.message}
        publishedAt={publishedAt.isValid() ? getFormattedDate(publishedAt, DateFormat.DateTimeShortMonth) : undefined}
        customActionOnClose={handleHideTickerMessagePressed}
        style={style}
      />
    </>
  );
}
