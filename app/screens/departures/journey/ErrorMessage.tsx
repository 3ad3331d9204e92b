import { MessageBoxType } from '../../../components/messages/MessageBoxType';
import { StaticMessageBox } from '../../../components/messages/StaticMessageBox';
import { getCodeFromErrorIfPresent, getMessageFromErrorIfPresent } from '../../../core/http/TavoError';
import { departuresTexts } from '../departuresTexts';
import { type DeparturesOrArrivals, isDeparture } from './departuresOrArrivals';

/** Error codes for which the backend sends a more precise message than the app has. */
const EXPLAINED_CODES = ['GROUP_STOP_SELECTED', 'NO_DEPARTURES_FOUND', 'NO_ARRIVALS_FOUND'];

/** Whether the backend explains why there is nothing to show. Retrying won't help then. */
export const isExplainedError = (error: unknown): boolean =>
  EXPLAINED_CODES.includes(getCodeFromErrorIfPresent(error) ?? '') && Boolean(getMessageFromErrorIfPresent(error));

interface ErrorMessageProps {
  error: unknown;
  departuresOrArrivals: DeparturesOrArrivals;
}

export function ErrorMessage({ error, departuresOrArrivals }: ErrorMessageProps) {
  const usual = departuresTexts(
    isDeparture(departuresOrArrivals) ? 'default_error_message_departures' : 'default_error_message_arrivals',
  );
  return (
    <StaticMessageBox
      type={MessageBoxType.ERROR}
      markdown={(isExplainedError(error) && getMessageFromErrorIfPresent(error)) || usual}
    />
  );
}
