/** Where the operator's services and pages begin; every other path belongs to the app. */
const SERVICES = [
  'booking',
  'control',
  'deviation',
  'feedback',
  'form',
  'id-ticket',
  'identity',
  'itinerary',
  'location',
  'log',
  'loyalty',
  'loyalty-membership-register',
  'push',
  'seat',
  'stepfare',
  'store',
  'subscription',
  'ticket',
  'user',
  'user-data',
  'website',
];

/** The taxi service shares its first word with the app's own address /taxi. */
export const isServicePath = (path: string): boolean =>
  SERVICES.includes(path.split('/')[1] ?? '') || path.startsWith('/taxi/');
