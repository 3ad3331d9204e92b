/*
 * Tests what the contact form accepts and how it reports errors, by running the hook without a
 * screen. Each test opens a form that is complete, spoils or empties part of it, and then calls
 * allFieldsAreValid. The results are read from the callback for sections and from the error flags.
 */
import { act, renderHook } from '@testing-library/react-native';
import { toOrderAnswer } from '../../../../testing/bookingOrders';
import { type BookingDetails, SalesSource } from '../../../../travel/orders/orderRecords';
import { useContactForm } from './useContactForm';

const rules = { requiredNameAllTravellers: false, requiredNameMainTraveller: true };
/**
 * Has all that the check asks for except a phone number, which open types in. 'Kari N' is enough
 * for a name, as it has two words.
 */
const complete = {
  travellers: [
    { id: '1', mainTraveller: true, fullName: 'Kari N', email: 'kari@example.com' },
    { id: '2', fullName: 'Ola N' },
    { id: '3', fullName: 'Per N' },
  ],
  travellerInformationRules: rules,
};

/**
 * Gives each form an order ID of its own. Entries are stored together with their order ID, so a
 * shared one could carry typed text from one case into the next.
 */
let orders = 0;

async function open(part: object = {}) {
  orders += 1;
  const order = toOrderAnswer(`contact-${orders}`);
  const booking = { ...order, ...complete, ...part } as unknown as BookingDetails;
  const showSection = jest.fn();
  const { result } = await renderHook(() => useContactForm(booking, showSection));
  // Reads result.current when the action starts, so each run sees the state that the one before
  // left behind. Typing and checking therefore need separate runs.
  const run = (action: (form: typeof result.current) => unknown) =>
    act(async () => {
      await action(result.current);
    });
  await run((form) => form.setMainTravellerPhone({ countryCode: '47', nationalNumber: '90000001' }));
  return { result, run, showSection };
}

type Form = ReturnType<typeof useContactForm>;
/**
 * Looks the traveller up in the current entries, because the form expects the whole record and not
 * an index.
 */
const rename = (index: number, name: string) => (form: Form) => {
  const traveller = form.entries.travellers[index];
  if (traveller) form.onUpdateTraveller(traveller, name);
};
const nothing = () => undefined;

// Each row has a title, changes to the order, an edit and the sections expected to be shown. An
// empty list means that the form is valid.
test.each<[string, object, (form: Form) => void, string[]]>([
  ['one word', {}, rename(1, 'Ola'), ['names']],
  ['one word between blanks', {}, rename(2, ' Per '), ['names']],
  ['a name that nobody asks for', { travellerInformationRules: null }, rename(0, ''), []],
  [
    'a wheelchair of unknown kind',
    { travellerInformationRules: { ...rules, requiredWheelchairTraveller: {} } },
    (form) => form.setWheelchairTraveller({ sizeOfWheelchair: 'SMALL' } as never),
    ['wheelchair'],
  ],
  ['four digits', {}, (form) => form.setMainTravellerPhone({ nationalNumber: '1234' }), ['phone']],
  ['an address without a country', {}, (form) => form.setMainTravellerEmail('kari@example.c'), ['email']],
  ['everything told', {}, nothing, []],
])('shows the section with the error, if there is one: %s', async (_, part, type, sections) => {
  const { run, showSection } = await open(part);
  await run(type);
  await run((form) => expect(form.allFieldsAreValid()).toBe(sections.length === 0));
  // Compares the first argument alone, since the callback may also get the field to focus.
  expect(showSection.mock.calls.map(([section]) => section)).toEqual(sections);
});

test('shows all errors, but only the first missing name, until the field is edited', async () => {
  // Neither traveller has a name or an email, and the next step removes the phone number that open
  // typed.
  const { result, run } = await open({ travellers: [{ id: '1' }, { id: '2' }] });
  await run((form) => form.setMainTravellerPhone({ nationalNumber: '' }));
  await run((form) => form.allFieldsAreValid());
  const getErrors = () => {
    const { entries, showEmailIsInvalidError, showPhoneIsInvalidError } = result.current;
    const names = entries.travellers.map(({ nameIsInvalid }) => Boolean(nameIsInvalid));
    return [...names, showPhoneIsInvalidError, showEmailIsInvalidError];
  };
  // The order is first name, second name, phone, email. The second name is missing too, but isn't
  // marked yet.
  expect(getErrors()).toEqual([true, false, true, true]);
  await run(rename(0, 'K'));
  await run((form) => form.setMainTravellerPhone({ nationalNumber: '9' }));
  // 'K' and '9' are still not valid, yet their errors are gone because the fields were edited. The
  // untouched email keeps its error.
  expect(getErrors()).toEqual([false, false, false, true]);
});

test('for a bus, the phone number may be left out after a notice, but must not be invalid', async () => {
  const { result, run } = await open({ order: { salesData: [{ saleSource: SalesSource.TURNIT_OFFER }] } });
  await run((form) => form.setMainTravellerPhone({ nationalNumber: '' }));
  await run((form) => expect(form.allFieldsAreValid()).toBe(false));
  // The first attempt without a number is stopped by the notice and not by an error on the field.
  expect([result.current.isPhoneInfoOpen, result.current.showPhoneIsInvalidError]).toEqual([true, false]);
  await run((form) => form.closePhoneInfoModal());
  // Once the notice has been closed, the same empty number is accepted.
  await run((form) => expect(form.allFieldsAreValid()).toBe(true));
  await run((form) => form.setMainTravellerPhone({ nationalNumber: '9000' }));
  await run((form) => expect(form.allFieldsAreValid()).toBe(false));
  // A number that is begun but too short is an error even after the notice, which doesn't open
  // again.
  expect([result.current.isPhoneInfoOpen, result.current.showPhoneIsInvalidError]).toEqual([false, true]);
});
