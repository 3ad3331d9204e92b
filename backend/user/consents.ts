import { HttpError, ownUserId, type Routes } from '../router.ts';
import type { World } from '../world.ts';

interface Consent {
  code: string;
  summary: string;
  description: string;
  moreInfoPart1TavogruppenConsistOf: string;
  moreInfoPart2CompanyList: string;
  moreInfoPart3PrivacyPolicy: string;
  moreInfoPart4CustomizedInformation: string;
  moreInfoPart5PrivacyPolicyUrl: string;
  moreInfoPart6ChangingConsentText: string;
  state: boolean;
}

const moreInfo = {
  moreInfoPart1TavogruppenConsistOf: 'Tavogruppen består av',
  moreInfoPart2CompanyList: 'Tavo Tog, Tavo Buss og Tavo Sverige',
  moreInfoPart3PrivacyPolicy: 'Les mer i personvernerklæringen.',
  moreInfoPart4CustomizedInformation: 'Informasjonen kan tilpasses deg.',
  moreInfoPart5PrivacyPolicyUrl: 'https://tavo.example/personvern',
  moreInfoPart6ChangingConsentText: 'Du kan når som helst ombestemme deg.',
};

const createConsents = (): Consent[] => [
  {
    code: 'TAVO_MARKETING',
    summary: 'Ja takk, jeg vil ha tilbud og nyheter fra selskapene i Tavogruppen på e-post, SMS og i appen.',
    description:
      'Tavogruppen består av Tavo Tog, Tavo Buss og Tavo Sverige. Du kan når som helst ombestemme deg, her i appen eller ' +
      'med lenken i hver e-post.',
    ...moreInfo,
    state: false,
  },
  {
    code: 'TAVO_SURVEYS',
    summary: 'Jeg vil svare på spørreundersøkelser.',
    description: 'Svarene brukes til å gjøre reisene bedre.',
    ...moreInfo,
    state: false,
  },
];

const consentsOf = new WeakMap<World, Map<string, Consent[]>>();

function getConsents(world: World, userId: string): Consent[] {
  const ofUsers = consentsOf.get(world) ?? new Map<string, Consent[]>();
  consentsOf.set(world, ofUsers);
  const consents = ofUsers.get(userId) ?? createConsents();
  ofUsers.set(userId, consents);
  return consents;
}

export const consentRoutes: Routes = {
  'GET /user/users/:userId/consents': (call) => ({ json: getConsents(call.world, ownUserId(call)) }),

  /** Send a list of changes, such as [{"code": "TAVO_MARKETING", "state": true}]. */
  'POST /user/users/:userId/consents': (call) => {
    const consents = getConsents(call.world, ownUserId(call));
    for (const { code, state } of call.body) {
      const consent = consents.find((one) => one.code === code);
      if (!consent || typeof state !== 'boolean') throw new HttpError(400, 'There is no such consent');
      consent.state = state;
    }
    return { json: {} };
  },
};
