import { baseFetch } from '../../../core/http/baseFetch';
import { buildSettings } from '../../../platform/buildSettings';
import type { FeedbackOriginId } from './FeedbackOriginId';
import { type GetFeedbackResponse, GetFeedbackResponseDecoder } from './GetFeedbackResponse';
import type { FeedbackUserData } from './getFeedbackUserData';

const baseUrl = buildSettings.FEEDBACK_SERVICE_URL;

export const endpoints = {
  baseUrl,
  feedback: `${baseUrl}/feedback`,
  getFeedback: (originId: string) => `${baseUrl}/feedback/${originId}`,
};

/** The feedback form for the place where the traveller started. */
export const getFeedback = async (originId: FeedbackOriginId): Promise<GetFeedbackResponse> =>
  GetFeedbackResponseDecoder.decodeToPromise(
    await baseFetch(endpoints.getFeedback(originId), { method: 'GET', headers: { Accept: 'application/json' } }),
  );

/** Used for both feedback forms and surveys. */
export const postFeedback = (feedback: object, userData?: FeedbackUserData): Promise<unknown> =>
  baseFetch(endpoints.feedback, { method: 'POST', body: JSON.stringify({ ...feedback, userData: userData ?? {} }) });

export const postSuggestion = postFeedback;
