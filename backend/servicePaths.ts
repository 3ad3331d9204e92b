/** The first parts of the paths of services and web pages. All other paths belong to the app. */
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

/** "taxi" isn't among the services, because the app itself has a page /taxi. */
export const isServicePath = (path: string): boolean =>
  SERVICES.includes(path.split('/')[1] ?? '') || path.startsWith('/taxi/');
