import { urlPath } from '../../core/http/urlPath';
import { buildSettings } from '../../platform/buildSettings';

const REGISTER = `${buildSettings.BASE_URL}/loyalty-membership-register`;
const PROGRAM = `${buildSettings.BASE_URL}/loyalty/api`;

export const endpoints = {
  membership: (userId: string) => urlPath`${REGISTER}/users/${userId}`,
  /** The backend soon forgets journeys from a search, but keeps bought ones. */
  itineraryCo2e: (itineraryId: string, isShortLived: boolean) =>
    urlPath`${PROGRAM}/co2e/itineraries/${itineraryId}?shortLived=${isShortLived}`,
  userCo2e: (userId: string) => urlPath`${PROGRAM}/co2e/users/${userId}`,
  media: () => `${PROGRAM}/media`,
  mediaFile: (mediaId: string) => urlPath`${PROGRAM}/media/${mediaId}/file`,
};
