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

/** The form of the place from which the traveller writes. */
export const getFeedback = async (originId: FeedbackOriginId): Promise<GetFeedbackResponse> =>
  GetFeedbackResponseDecoder.decodeToPromise(
    await baseFetch(endpoints.getFeedback(originId), { method: 'GET', headers: { Accept: 'application/json' } }),
  );

/** Takes the answers of forms and of surveys alike. */
export const postFeedback = (feedback: object, userData?: FeedbackUserData): Promise<unknown> =>
  baseFetch(endpoints.feedback, { method: 'POST', body: JSON.stringify({ ...feedback, userData: userData ?? {} }) });

export const postSuggestion = postFeedback;
