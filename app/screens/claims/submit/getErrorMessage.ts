import { getTavoErrorMessageOrDefaultText, type TavoError } from '../../../core/http/TavoError';
import { submissionTexts } from './submissionTexts';

const CONFLICT = 409;

export const getErrorMessage = (error: unknown): string =>
  (error as Partial<TavoError> | null)?.json?.status === CONFLICT
    ? submissionTexts('case_exists')
    : getTavoErrorMessageOrDefaultText(submissionTexts('something_wrong'), error);
