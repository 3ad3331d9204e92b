import { ownOrigin } from './ownOrigin';

export type Environment = 'dev' | 'test1' | 'production';

const ENV = (process.env.EXPO_PUBLIC_ENV || 'dev') as Environment;

/** Reads a build setting. The fallback is for the local backend: production builds must define every setting. */
function setting(name: string, given: string | undefined, local: string): string {
  if (given) return given; // build servers pass an empty text for a missing secret
  if (ENV === 'production') throw new Error(`The build setting EXPO_PUBLIC_${name} is missing`);
  return local;
}

// The bundler replaces each process.env.EXPO_PUBLIC_… by its value, so the names must be written out in full.
export const buildSettings = {
  ENV,
  BASE_URL: setting('BASE_URL', process.env.EXPO_PUBLIC_BASE_URL, ownOrigin),
  /** The taxi service, without a slash at the end. */
  TAXI_BASE_URL: setting('TAXI_BASE_URL', process.env.EXPO_PUBLIC_TAXI_BASE_URL, ownOrigin),
  APP_LOGGER_URL: setting('APP_LOGGER_URL', process.env.EXPO_PUBLIC_APP_LOGGER_URL, `${ownOrigin}/log`),
  B2C_BASE_URL: setting('B2C_BASE_URL', process.env.EXPO_PUBLIC_B2C_BASE_URL, `${ownOrigin}/identity`),
  B2C_CLIENT_ID: setting('B2C_CLIENT_ID', process.env.EXPO_PUBLIC_B2C_CLIENT_ID, 'tavo-app'),
  B2C_API_SCOPE: setting('B2C_API_SCOPE', process.env.EXPO_PUBLIC_B2C_API_SCOPE, 'tavo-api'),
  B2C_SIGN_IN: setting('B2C_SIGN_IN', process.env.EXPO_PUBLIC_B2C_SIGN_IN, 'B2C_1A_SIGNIN'),
  B2C_SIGN_IN_WITH_VIPPS: setting(
    'B2C_SIGN_IN_WITH_VIPPS',
    process.env.EXPO_PUBLIC_B2C_SIGN_IN_WITH_VIPPS,
    'B2C_1A_SIGNIN_VIPPS',
  ),
  B2C_SIGN_UP: setting('B2C_SIGN_UP', process.env.EXPO_PUBLIC_B2C_SIGN_UP, 'B2C_1A_SIGNUP'),
  B2C_CHANGE_EMAIL: setting('B2C_CHANGE_EMAIL', process.env.EXPO_PUBLIC_B2C_CHANGE_EMAIL, 'B2C_1A_CHANGE_EMAIL'),
  B2C_CHANGE_PASSWORD: setting(
    'B2C_CHANGE_PASSWORD',
    process.env.EXPO_PUBLIC_B2C_CHANGE_PASSWORD,
    'B2C_1A_CHANGE_PASSWORD',
  ),
  /** The scheme of links that only this app opens. */
  URL_SCHEME: setting('URL_SCHEME', process.env.EXPO_PUBLIC_URL_SCHEME, 'com.tavo'),
  /** 30 hexadecimal digits. */
  DATADOME_KEY: setting('DATADOME_KEY', process.env.EXPO_PUBLIC_DATADOME_KEY, '000000000000000000000000000000'),
  /** The app's id at the marketing service. */
  MOENGAGE_APP_ID: setting('MOENGAGE_APP_ID', process.env.EXPO_PUBLIC_MOENGAGE_APP_ID, 'tavo-local'),
  /** The operator's website, without a slash at the end. */
  TAVO_NO_URL: setting('TAVO_NO_URL', process.env.EXPO_PUBLIC_TAVO_NO_URL, `${ownOrigin}/website`),
  /** The website's name as shown to travellers. */
  WEB_DOMAIN: setting('WEB_DOMAIN', process.env.EXPO_PUBLIC_WEB_DOMAIN, 'tavo.example'),
  /** The menu of the café on board. */
  CAFE_MENU_URL: setting('CAFE_MENU_URL', process.env.EXPO_PUBLIC_CAFE_MENU_URL, `${ownOrigin}/website/kafemeny`),
  /** The operator's Swedish website, without a slash at the end. */
  TAVO_SE_URL: setting('TAVO_SE_URL', process.env.EXPO_PUBLIC_TAVO_SE_URL, `${ownOrigin}/website`),
  /** The website of the Swedish road and rail administration, without a slash at the end. */
  TRAFIKVERKET_URL: setting('TRAFIKVERKET_URL', process.env.EXPO_PUBLIC_TRAFIKVERKET_URL, `${ownOrigin}/website`),
  /** The website of the Norwegian rail administration, which helps travellers at stations. */
  BANE_NOR_URL: setting('BANE_NOR_URL', process.env.EXPO_PUBLIC_BANE_NOR_URL, `${ownOrigin}/website`),
  /** Eight digits. */
  CUSTOMER_SERVICE_PHONE: setting('CUSTOMER_SERVICE_PHONE', process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_PHONE, '00000000'),
  /** Receives praise and complaints. Without a slash at the end. */
  FEEDBACK_SERVICE_URL: setting(
    'FEEDBACK_SERVICE_URL',
    process.env.EXPO_PUBLIC_FEEDBACK_SERVICE_URL,
    `${ownOrigin}/feedback`,
  ),
  /** For reports of faults in the app. */
  APP_FEEDBACK_EMAIL: setting('APP_FEEDBACK_EMAIL', process.env.EXPO_PUBLIC_APP_FEEDBACK_EMAIL, 'app@tavo.example'),
  /** Page about the campaign of the local operator Vovav. */
  VOVAV_CAMPAIGN_URL: setting(
    'VOVAV_CAMPAIGN_URL',
    process.env.EXPO_PUBLIC_VOVAV_CAMPAIGN_URL,
    `${ownOrigin}/website/vovav-kampanje`,
  ),
  /** Scheme and host of the links that open the app, without a slash at the end. */
  UNIVERSAL_LINK_PREFIX: setting('UNIVERSAL_LINK_PREFIX', process.env.EXPO_PUBLIC_UNIVERSAL_LINK_PREFIX, ownOrigin),
};

/** The app's pages in the app stores. Outside production the local backend imitates them. */
const storePage = (name: string, given: string | undefined) =>
  setting(name, given, `${ownOrigin}/store/${name.toLowerCase()}`);

export const storeAddresses = {
  vipps: {
    ios: storePage('VIPPS_STORE_URL_IOS', process.env.EXPO_PUBLIC_VIPPS_STORE_URL_IOS),
    android: storePage('VIPPS_STORE_URL_ANDROID', process.env.EXPO_PUBLIC_VIPPS_STORE_URL_ANDROID),
  },
  tavo: {
    ios: storePage('TAVO_STORE_URL_IOS', process.env.EXPO_PUBLIC_TAVO_STORE_URL_IOS),
    android: storePage('TAVO_STORE_URL_ANDROID', process.env.EXPO_PUBLIC_TAVO_STORE_URL_ANDROID),
  },
};

/** Contacts for groups too large for one search, by region. */
export const groupTravelContacts = {
  norway: {
    email: setting('GROUP_TRAVEL_EMAIL', process.env.EXPO_PUBLIC_GROUP_TRAVEL_EMAIL, 'gruppereiser@tavo.example'),
    busUrl: setting('BUS_URL', process.env.EXPO_PUBLIC_BUS_URL, `${ownOrigin}/website/buss`),
  },
  sweden: {
    email: setting('PARTNER_SERVICE_EMAIL', process.env.EXPO_PUBLIC_PARTNER_SERVICE_EMAIL, 'partner@tavo.example'),
    busUrl: setting('EXPRESS_BUS_URL', process.env.EXPO_PUBLIC_EXPRESS_BUS_URL, `${ownOrigin}/website/expressbuss`),
  },
};

/** The traveller's account page on the operator's websites, by region. */
export const myPageAddresses = {
  norway: setting('MY_PAGE_URL', process.env.EXPO_PUBLIC_MY_PAGE_URL, `${ownOrigin}/website/min-side`),
  sweden: setting('MY_PAGE_URL_SWEDEN', process.env.EXPO_PUBLIC_MY_PAGE_URL_SWEDEN, `${ownOrigin}/website/min-sida`),
};

const conditionsPage = (name: string, given: string | undefined, page: string) =>
  setting(name, given, `${ownOrigin}/website/${page}`);

/** Terms and conditions that the buyer accepts, by operator. */
export const conditionsPages = {
  tavoBus: {
    no: conditionsPage('BUS_CONDITIONS_URL_NO', process.env.EXPO_PUBLIC_BUS_CONDITIONS_URL_NO, 'transportvilkar'),
    en: conditionsPage('BUS_CONDITIONS_URL_EN', process.env.EXPO_PUBLIC_BUS_CONDITIONS_URL_EN, 'en/conditions'),
  },
  goAhead: conditionsPage('GOAHEAD_TERMS_URL', process.env.EXPO_PUBLIC_GOAHEAD_TERMS_URL, 'go-ahead/transportvilkar'),
  vovav: {
    no: conditionsPage('VOVAV_TERMS_URL_NO', process.env.EXPO_PUBLIC_VOVAV_TERMS_URL_NO, 'vovav/reisevilkar'),
    en: conditionsPage('VOVAV_TERMS_URL_EN', process.env.EXPO_PUBLIC_VOVAV_TERMS_URL_EN, 'en/vovav/travel-rules'),
  },
  general: {
    no: conditionsPage('PURCHASE_TERMS_URL_NO', process.env.EXPO_PUBLIC_PURCHASE_TERMS_URL_NO, 'kjopsvilkar'),
    en: conditionsPage('PURCHASE_TERMS_URL_EN', process.env.EXPO_PUBLIC_PURCHASE_TERMS_URL_EN, 'en/purchase-terms'),
  },
};

/** Help pages for after a bad journey. Swedish travellers get the Norwegian ones. */
export const helpPages = {
  helpAndContact: {
    no: conditionsPage('HELP_AND_CONTACT_URL_NO', process.env.EXPO_PUBLIC_HELP_AND_CONTACT_URL_NO, 'hjelp-og-kontakt'),
    en: conditionsPage(
      'HELP_AND_CONTACT_URL_EN',
      process.env.EXPO_PUBLIC_HELP_AND_CONTACT_URL_EN,
      'en/help-and-contact',
    ),
  },
  travelTerms: {
    no: conditionsPage('TRAVEL_TERMS_URL_NO', process.env.EXPO_PUBLIC_TRAVEL_TERMS_URL_NO, 'reisevilkar'),
    en: conditionsPage('TRAVEL_TERMS_URL_EN', process.env.EXPO_PUBLIC_TRAVEL_TERMS_URL_EN, 'en/travel-terms'),
  },
};

/** An operator's page and the website's name. Locally, the website has no name of its own. */
const operatorPage = (name: string, given: string | undefined, page: string) => ({
  address: conditionsPage(name, given, page),
  site: given?.replace(/^https?:\/\/(www\.)?/, '').split('/')[0] || `${page.split('/')[0]}.example`,
});

/** Pages for claiming compensation, by the company responsible for the journey, with the website's name. */
export const compensationPages = {
  TAVO: operatorPage('COMPENSATION_URL', process.env.EXPO_PUBLIC_COMPENSATION_URL, 'prisavslag'),
  SJ_NORD: operatorPage('SJ_COMPENSATION_URL', process.env.EXPO_PUBLIC_SJ_COMPENSATION_URL, 'sj/refusjon'),
  KOLUMBUS: operatorPage(
    'KOLUMBUS_COMPENSATION_URL',
    process.env.EXPO_PUBLIC_KOLUMBUS_COMPENSATION_URL,
    'kolumbus/reisegaranti',
  ),
  GOAHEAD: operatorPage(
    'GOAHEAD_COMPENSATION_URL',
    process.env.EXPO_PUBLIC_GOAHEAD_COMPENSATION_URL,
    'go-ahead/refusjon',
  ),
  VESTFOLD_TELEMARK: operatorPage(
    'VESTFOLD_TELEMARK_COMPENSATION_URL',
    process.env.EXPO_PUBLIC_VESTFOLD_TELEMARK_COMPENSATION_URL,
    'vestfold-telemark/transportvilkar',
  ),
  OSTFOLD_KOLLEKTIVTRAFIKK: operatorPage(
    'OSTFOLD_COMPENSATION_URL',
    process.env.EXPO_PUBLIC_OSTFOLD_COMPENSATION_URL,
    'ostfold/reisegaranti',
  ),
  SKYSS: operatorPage('SKYSS_COMPENSATION_URL', process.env.EXPO_PUBLIC_SKYSS_COMPENSATION_URL, 'skyss/reisegaranti'),
  BRAKAR: operatorPage(
    'BRAKAR_COMPENSATION_URL',
    process.env.EXPO_PUBLIC_BRAKAR_COMPENSATION_URL,
    'brakar/reisegaranti',
  ),
  VOVAV: operatorPage('VOVAV_COMPENSATION_URL', process.env.EXPO_PUBLIC_VOVAV_COMPENSATION_URL, 'vovav/reisegaranti'),
};

/** Pages about cookies, by region. */
export const cookiePages = {
  norway: {
    no: conditionsPage('COOKIES_URL_NO', process.env.EXPO_PUBLIC_COOKIES_URL_NO, 'informasjonskapsler'),
    en: conditionsPage('COOKIES_URL_EN', process.env.EXPO_PUBLIC_COOKIES_URL_EN, 'en/cookies'),
  },
  sweden: {
    sv: conditionsPage('COOKIES_URL_SWEDEN_SV', process.env.EXPO_PUBLIC_COOKIES_URL_SWEDEN_SV, 'kakor'),
    en: conditionsPage('COOKIES_URL_SWEDEN_EN', process.env.EXPO_PUBLIC_COOKIES_URL_SWEDEN_EN, 'sweden/en/cookies'),
  },
};

/** Map tiles for browsers; {z}, {x} and {y} are filled in. Phones have their own maps. */
export const getMapTiles = () => ({
  standard: setting(
    'MAP_TILES_URL',
    process.env.EXPO_PUBLIC_MAP_TILES_URL,
    `${ownOrigin}/location/tiles/map/{z}/{x}/{y}`,
  ),
  satellite: setting(
    'SATELLITE_TILES_URL',
    process.env.EXPO_PUBLIC_SATELLITE_TILES_URL,
    `${ownOrigin}/location/tiles/satellite/{z}/{x}/{y}`,
  ),
});

/** Terms for flex tickets, on the Swedish website. */
export const flexTicketTermsPage = conditionsPage(
  'FLEX_TICKET_TERMS_URL',
  process.env.EXPO_PUBLIC_FLEX_TICKET_TERMS_URL,
  'flexbiljett',
);
