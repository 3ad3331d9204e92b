import { buildSettings } from '../../platform/buildSettings';

export const bookingBaseUrl = `${buildSettings.BASE_URL}/booking`;

export const endpoints = {
  createOffers: () => `${bookingBaseUrl}/api/offer`,
};
