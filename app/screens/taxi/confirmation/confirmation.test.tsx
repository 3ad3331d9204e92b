import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { Alert, Linking } from 'react-native';
import { clearLoginState, setUserProfileState } from '../../../core/session/loginState';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { buildSettings } from '../../../platform/buildSettings';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { settle } from '../../../testing/settle';
import { TaxiContextProvider } from '../order/TaxiContextProvider';
import { TaxiConfirmationScreen } from './TaxiConfirmationScreen';

const address = { street: 'Storgata', houseNumber: '5', district: 'Oslo', postalCode: '', latitude: 59, longitude: 10 };
const route = { from: address, to: { ...address, street: 'Kirkeveien' } };
const offer = {
  id: 'o1',
  companyDetails: { name: 'Byens Taxi', phoneNumber: '22000001' },
  amount: 450,
  timeOfExpiration: moment().add(5, 'minutes').format(),
};
const kari = {
  userId: '1',
  firstName: 'Kari',
  lastName: 'Nordmann',
  email: 'kari@example.com',
  birthdate: '1990-05-17',
  cellphone: '+4790000001',
  address: {},
  hasEmployeeTicketRights: false,
};

const Confirmation = () => (
  <TaxiContextProvider>
    <TaxiConfirmationScreen />
  </TaxiContextProvider>
);
const press = async (name: string) => {
  await fireEvent.press(screen.getByText(name));
  await act(settle);
};

beforeEach(async () => {
  setLanguage('no');
  await AsyncStorage.clear();
  await setUserProfileState(kari);
});
afterEach(() => clearLoginState());

test('outside a test build nobody pays without the Vipps app', async () => {
  jest.replaceProperty(buildSettings, 'ENV', 'test1');
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const network = fakeNetwork();
  await renderInStack({ Confirmation }, { route, offer });
  await press('Betal med Vipps');
  expect(alert).toHaveBeenCalledWith('Vipps', expect.any(String), expect.any(Array));
  expect(network.requests.filter(({ method }) => method === 'POST')).toEqual([]);
  jest.restoreAllMocks();
});

test('a missing number is asked for, checked, and only saved when the backend says so', async () => {
  await setUserProfileState({ ...kari, cellphone: '+46700000002' });
  const answers = [
    networkFailure,
    () => jsonResponse({ ...kari, phoneNumber: { countryCode: '47', nationalNumber: '91234567' } }),
  ];
  const network = fakeNetwork(({ url }) =>
    url.includes('/users/') ? (answers.shift() ?? networkFailure)() : jsonResponse({}),
  );
  await renderInStack({ Confirmation }, { route, offer });
  await press('Betal med Vipps');
  const field = screen.getByLabelText('Mobilnummer');
  await fireEvent.changeText(field, '81234567');
  screen.getByText('Skriv åtte sifre som begynner med 4 eller 9.');
  await press('Bekreft');
  await fireEvent.changeText(field, '91234567');
  await press('Bekreft');
  screen.getByText('Nummeret ble ikke lagret. Prøv igjen.');
  await press('Bekreft');
  const sent = network.requests.filter(({ url }) => url.includes('/users/')).map(({ body }) => body);
  expect(sent).toHaveLength(2);
  expect(sent[1]).toMatchObject({ cellphone: '91234567', birthdate: '1990-05-17', firstName: 'Kari' });
});

test('closing the message’s dialog brings back what was saved', async () => {
  fakeNetwork();
  await renderInStack({ Confirmation }, { route, offer });
  const write = (text: string) => fireEvent.changeText(screen.getByLabelText('Melding til bilen.'), text);
  await press('Skriv en melding til bilen');
  await write('Ring på');
  await press('Bekreft');
  screen.getByText('"Ring på"');
  await press('Endre');
  await write('Noe annet');
  await fireEvent.press(screen.getAllByLabelText('Lukk').at(-1) as never);
  await act(settle);
  await press('Endre');
  expect(screen.getByLabelText('Melding til bilen.')).toHaveProp('value', 'Ring på');
});
