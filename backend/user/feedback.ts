import { HttpError, type Routes } from '../router.ts';
import type { World } from '../world.ts';

/** One question for each rating. Unhappy travellers can write a comment at once. */
const form = {
  header: 'Hva synes du om appen?',
  rating: { type: 'EMOJI', values: ['UNHAPPY', 'NEUTRAL', 'HAPPY'] },
  tag: {
    headers: [
      { name: 'Hva gikk galt?', connectedRatingValue: 'UNHAPPY' },
      { name: 'Hva kan bli bedre?', connectedRatingValue: 'NEUTRAL' },
      { name: 'Hva liker du best?', connectedRatingValue: 'HAPPY' },
    ],
    values: [
      {
        id: 'complaint',
        name: 'Fortell oss',
        connectedRatingValues: ['UNHAPPY'],
        textInput: { show: true, required: true },
      },
      { id: 'search', name: 'Reisesøket', connectedRatingValues: ['NEUTRAL', 'HAPPY'] },
      { id: 'purchase', name: 'Kjøpet', connectedRatingValues: ['NEUTRAL', 'HAPPY'] },
      { id: 'ticket', name: 'Billetten', connectedRatingValues: ['NEUTRAL', 'HAPPY'] },
      {
        id: 'other',
        name: 'Noe annet',
        connectedRatingValues: ['NEUTRAL', 'HAPPY'],
        textInput: { show: true, required: false },
      },
    ],
  },
};

/** The fields of the forms and of both surveys. */
const KNOWN_FIELDS = new Set([
  'rating',
  'tags',
  'message',
  'originId',
  'userData',
  'questionText',
  'starRating',
  'userId',
  'appVersion',
  'platform',
  'platformVersion',
  'surveyResponse',
  'agreeToFurtherContact',
  'contactEmail',
]);

const feedbackOf = new WeakMap<World, Record<string, unknown>[]>();

/** All feedback that was sent, oldest first. */
export function getSentFeedback(world: World): Record<string, unknown>[] {
  const sent = feedbackOf.get(world) ?? [];
  feedbackOf.set(world, sent);
  return sent;
}

export const feedbackRoutes: Routes = {
  'GET /feedback/feedback/:originId': () => ({ json: form }),

  'POST /feedback/feedback': ({ world, body }) => {
    const unknown = Object.keys(body).filter((field) => !KNOWN_FIELDS.has(field));
    if (unknown.length) throw new HttpError(400, `Unknown fields: ${unknown.join(', ')}`);
    getSentFeedback(world).push(body);
    return { json: {} };
  },
};
