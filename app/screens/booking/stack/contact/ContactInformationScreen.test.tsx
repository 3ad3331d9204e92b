import { fireEvent } from '@testing-library/react-native';
import { createStore } from 'jotai';
import { Text } from 'react-native';
import { setUserProfileState } from '../../../../core/session/loginState';
import { AppRegion } from '../../../../core/texts/AppRegion';
import { appRegionAtom } from '../../../../core/texts/appRegionState';
import { toOrderAnswer } from '../../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse } from '../../../../testing/fakeNetwork';
import { PHONES, poseAs, readAloud } from '../../../../testing/readAloud';
import { renderInStack } from '../../../../testing/renderInStack';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { ItineraryProvider } from '../../../../travel/search/itinerary-context/ItineraryProvider';
import { getBuyer } from '../../contact/contactOfOrder';
import { getHeldOrder, orderStateAtom } from '../state/orderState';
import { ContactInformationScreen } from './ContactInformationScreen';
import { typedContactAtom } from './typedContactAtom';

const profile = {
  userId: '1',
  firstName: 'Kari',
  lastName: 'Nordmann',
  email: 'kari@example.com',
  phoneNumber: { countryCode: '47', nationalNumber: '91234567' },
};

interface Beginning {
  traveller?: object;
  travellers?: null;
  rules?: object;
  region?: AppRegion;
  params?: object;
}

const Contact = () => (
  <ItineraryProvider>
    <ContactInformationScreen />
  </ItineraryProvider>
);
const Summary = () => <Text>Summary</Text>;
const screens = { ContactInformationScreen: Contact, SummaryScreen: Summary };

async function openStep({ traveller, travellers, rules, region = AppRegion.Norway, params }: Beginning = {}) {
  const order = {
    ...toOrderAnswer('N1', { legs: [{ id: 'leg' }] }),
    travellers: travellers === null ? null : [{ id: 't1', mainTraveller: true, ...traveller }],
    travellerInformationRules: rules ?? null,
  };
  const network = fakeNetwork(() => jsonResponse(order));
  let store = createStore();
  const view = await renderInStack(screens, params, (created) => {
    store = created;
    store.set(appRegionAtom, region);
    store.set(orderStateAtom, { type: 'present', order: order as unknown as BookingDetails });
  });
  const type = (field: RegExp, text: string) => fireEvent.changeText(view.getByLabelText(field), text);
  const goOn = () => fireEvent.press(view.getByRole('button', { name: 'Fortsett' }));
  return { ...view, network, store, type, goOn };
}

beforeEach(() => setUserProfileState(profile as never));

afterEach(() => jest.restoreAllMocks());

test('fills in contact data from order and profile, and saves them on the order', async () => {
  const { goOn, getByLabelText, network, getRouteName } = await openStep({ traveller: { email: 'ola@example.com' } });
  getByLabelText(/er: \+47$/);
  await goOn();
  expect(network.requests).toMatchObject([
    {
      url: expect.stringMatching(/\/N1\/traveller-information$/),
      body: {
        travellers: [
          {
            id: 't1',
            mainTraveller: true,
            fullName: 'Kari Nordmann',
            email: 'ola@example.com',
            phoneNumber: { countryCode: '47', nationalNumber: '91234567' },
          },
        ],
      },
    },
  ]);
  expect(getRouteName()).toBe('SummaryScreen');
});

test('shows an error at each wrong field until the field is edited', async () => {
  const { goOn, type, getByText, queryByText, network } = await openStep({
    rules: { requiredNameMainTraveller: true, requiredNameAllTravellers: false },
  });
  await type(/^Fornavn og etternavn/, 'Kari');
  await type(/^Mobilnummer/, '912');
  await type(/^E-post/, 'kari@example');
  await goOn();
  getByText('Skriv både fornavn og etternavn.');
  getByText('Mobilnummeret må bestå av åtte tall.');
  getByText('Skriv inn en gyldig e-postadresse.');
  expect(network.requests).toEqual([]);
  await type(/^E-post/, 'kari@example.c');
  expect(queryByText('Skriv inn en gyldig e-postadresse.')).toBeNull();
});

test.each([
  ['912-34-567', '47', '91234567'],
  ['0047 912 34 567', '47', '91234567'],
  ['+46 70-123 45 67', '46', '701234567'],
])('reads the phone number %s as +%s %s', async (typed, countryCode, nationalNumber) => {
  const { goOn, type, network } = await openStep();
  await type(/^Mobilnummer/, typed);
  await goOn();
  expect(network.requests).toMatchObject([
    { body: { travellers: [{ phoneNumber: { countryCode, nationalNumber } }] } },
  ]);
});

test.each([
  ['46', AppRegion.Norway, '+46'],
  ['1787', AppRegion.Norway, '+1787'],
  ['999', AppRegion.Sweden, '+47'],
  [undefined, AppRegion.Norway, '+47'],
  [undefined, AppRegion.Sweden, '+46'],
])('with the saved calling code %s in the region %s, the form starts with %s', async (countryCode, region, shown) => {
  await setUserProfileState({ ...profile, phoneNumber: undefined } as never);
  const phoneNumber = countryCode && { countryCode, nationalNumber: '701234567' };
  const { getByRole } = await openStep({ region, traveller: { phoneNumber } });
  getByRole('button', { name: `Endre din landkode Din nåværende landkode er: ${shown}` });
});

test('sends the typed contact data with the payment if the order has no travellers', async () => {
  const { type, goOn, network, getRouteName, store } = await openStep({ travellers: null });
  await type(/^E-post/, 'ola@example.com');
  await type(/^Fornavn og etternavn/, 'Ola Mo Berg');
  await type(/^Mobilnummer/, '+47 412 34 567');
  await goOn();
  expect(getRouteName()).toBe('SummaryScreen');
  expect(network.requests).toEqual([]);
  const order = getHeldOrder(store.get(orderStateAtom)) as BookingDetails;
  expect(getBuyer(order, store.get(typedContactAtom))).toEqual({
    email: 'ola@example.com',
    phoneNumber: '+4741234567',
    firstName: 'Ola Mo',
    lastName: 'Berg',
  });
  expect(getBuyer({ ...order, id: 'N2' }, store.get(typedContactAtom))).toBe(order.user);
});

test('tells wheelchair users that the conductor calls, and saves the kind of wheelchair', async () => {
  const wheelchairTraveller = { sizeOfWheelchair: 'SMALL', typeOfWheelchair: 'MANUAL_WHEELCHAIR' };
  const { getByText, goOn, network } = await openStep({ params: { wheelchairTraveller } });
  getByText(/^Konduktøren ringer/);
  await goOn();
  expect(network.requests[0]?.body).toMatchObject({ travellers: [wheelchairTraveller] });
});

test.each(PHONES)('a screen reader reads a field’s error together with the field: %s', async (phone) => {
  poseAs(phone);
  const { goOn, type } = await openStep();
  await type(/^Mobilnummer/, '912');
  await goOn();
  const { lines, faults } = readAloud();
  expect(lines).toContain('Mobilnummer 912 (Mobilnummeret må bestå av åtte tall.)');
  expect(faults).toEqual([]);
});
