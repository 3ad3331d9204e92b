import { urlPath } from '../../../core/http/urlPath';
import { buildSettings } from '../../../platform/buildSettings';

const userService = `${buildSettings.BASE_URL}/user`;

export const ticketEndpoints = {
  trips: (userId: string) => urlPath`${userService}/users/${userId}/trips`,
  trip: (userId: string, orderId: string) => urlPath`${userService}/users/${userId}/trips/${orderId}`,
  completedTrips: (userId: string) => urlPath`${userService}/users/${userId}/trips/completed`,
  renewableTrips: (userId: string) => urlPath`${userService}/users/${userId}/trips/completed/renewable`,
  cancelledTrips: (userId: string) => urlPath`${userService}/users/${userId}/trips/cancelled`,
  transferredTrips: (userId: string) => urlPath`${userService}/users/${userId}/trips/transferred`,
  pickupCode: (userId: string, code: string) => urlPath`${userService}/users/${userId}/pickupcode/${code}`,
  claimPickupCode: (userId: string) => urlPath`${userService}/users/${userId}/pickupcode/claim`,
  transferTicket: (userId: string, ticketId: string) =>
    urlPath`${userService}/users/${userId}/tickets/${ticketId}/transfer`,
  ticket: (userId: string, ticketId: string) => urlPath`${userService}/users/${userId}/tickets/${ticketId}`,
  startOrder: (userId: string, externalOrderId: string) =>
    urlPath`${userService}/users/${userId}/orders/${externalOrderId}/start`,
  receipts: (userId: string) => urlPath`${userService}/users/${userId}/receipts`,
  voiceOfNorway: () => `${userService}/voice-of-norway`,
  validationData: () => `${userService}/validationdata`,
};
