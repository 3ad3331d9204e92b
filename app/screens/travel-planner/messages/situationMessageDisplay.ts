import moment from 'moment-timezone';
import { messageBoxTexts } from '../../../components/messages/messageBoxTexts';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { SituationMessageSeverity } from '../../../travel/legs/SituationMessageSeverity';

export function getBackgroundColor(severity?: string) {
  if (severity === SituationMessageSeverity.INFO) return 'rgb(220, 228, 239)';
  return severity === SituationMessageSeverity.WARN ? 'rgb(253, 243, 186)' : undefined;
}

/** When the message was published, taken from the start of its validity. */
export const getPublishedDisplayText = (validityStartTime?: string | null) =>
  validityStartTime
    ? `${messageBoxTexts('published')}: ${getFormattedDate(moment(validityStartTime), DateFormat.DateTime)}`
    : undefined;
