import { JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { baseFetch } from '../../../core/http/baseFetch';
import { urlPath } from '../../../core/http/urlPath';
import { USER_SERVICE } from '../../../core/http/userServiceEndpoints';
import { waitAtMost } from '../../../core/lifecycle/waitAtMost';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';

/** The consents that the app shows. */
export const ConsentCodes = { MARKETING: 'TAVO_MARKETING' } as const;
export type ConsentCodes = (typeof ConsentCodes)[keyof typeof ConsentCodes];

export interface Consent {
  code: string;
  /** Short text next to the switch. */
  summary: string;
  description: string;
  moreInfoPart1TavogruppenConsistOf: string;
  moreInfoPart2CompanyList: string;
  moreInfoPart3PrivacyPolicy: string;
  moreInfoPart4CustomizedInformation: string;
  moreInfoPart5PrivacyPolicyUrl: string;
  moreInfoPart6ChangingConsentText: string;
  /** Whether the traveller has given the consent. */
  state: boolean;
}

export type ConsentChange = Pick<Consent, 'code' | 'state'>;

const ConsentDecoder = JsonDecoder.object<Consent>(
  {
    code: JsonDecoder.string,
    summary: JsonDecoder.string,
    description: JsonDecoder.string,
    moreInfoPart1TavogruppenConsistOf: JsonDecoder.string,
    moreInfoPart2CompanyList: JsonDecoder.string,
    moreInfoPart3PrivacyPolicy: JsonDecoder.string,
    moreInfoPart4CustomizedInformation: JsonDecoder.string,
    moreInfoPart5PrivacyPolicyUrl: JsonDecoder.string,
    moreInfoPart6ChangingConsentText: JsonDecoder.string,
    state: JsonDecoder.boolean,
  },
  'consentDecoder',
);

export const ConsentResponseDecoder = JsonDecoder.array(ConsentDecoder, 'consentResponseDecoder');

const endpoints = {
  userConsents: (userId: string) => urlPath`${USER_SERVICE}/users/${userId}/consents`,
};

const LONGEST_WAIT = 3000;
let latestChange: Promise<unknown> = Promise.resolve();

/** Waits for a running change, so that the result includes it. */
export async function getConsentsForUser(userId: string): Promise<Consent[]> {
  await latestChange;
  return ConsentResponseDecoder.decodeToPromise(await baseFetch(endpoints.userConsents(userId), { method: 'GET' }));
}

export function updateConsentsForUser(userId: string, changes: ConsentChange[]): Promise<unknown> {
  const change = baseFetch(endpoints.userConsents(userId), { method: 'POST', body: JSON.stringify(changes) });
  latestChange = waitAtMost(change, LONGEST_WAIT).catch(doNothingAndReturnUndefined);
  return change;
}
