import { act, renderHook, waitFor } from '@testing-library/react-native';
import { clearLoginState, followLogin, setUserProfileState, useUserProfile } from '../../../core/session/loginState';
import type { UserProfile } from '../../../core/session/UserProfile';
import { fakeNetwork, jsonResponse, networkFailure, type SentRequest } from '../../../testing/fakeNetwork';
import { useProfileForm } from './useProfileForm';

const kari = {
  userId: '42',
  firstName: 'Kari',
  lastName: 'Moen',
  email: 'kari@example.com',
  birthdate: '1990-05-17',
  address: { zipCode: '0150', countryCode: 'NOR' },
  phoneNumber: { countryCode: '47', nationalNumber: '41234567' },
  hasEmployeeTicketRights: false,
};
const NEW_NUMBER = { countryCode: '47', nationalNumber: '91234567' };

/** The form as its screen uses it. */
async function openForm() {
  const onSubmit = jest.fn();
  const { result } = await renderHook(() => {
    const [user, setUserProfile] = useUserProfile();
    const owner = { user: user as UserProfile, onSubmit, onFormChanged: () => {} };
    return useProfileForm({ ...owner, onUserUpdated: (updated) => updated && setUserProfile(updated) }, false);
  });
  return { result, onSubmit };
}

/** Fakes a backend that stores the profile. `answer` responds to changes. */
function keepProfile() {
  let stored: object = kari;
  const change = (changed: object) => {
    stored = { ...stored, ...changed };
  };
  const service = { answer: async () => jsonResponse(stored), get: () => stored, change };
  const network = fakeNetwork(({ method, body }: SentRequest) => {
    if (method === 'GET') return jsonResponse(stored);
    change(body as object);
    return service.answer();
  });
  return { service, network };
}

beforeEach(() => setUserProfileState(kari as unknown as UserProfile));
afterEach(clearLoginState);

test('keeps changes from another phone when another field is saved', async () => {
  const { service } = keepProfile();
  const form = await openForm();
  service.change({ phoneNumber: NEW_NUMBER });
  await act(async () => form.result.current.change({ zipCode: '2317' }));
  await act(async () => void form.result.current.submit());
  await waitFor(() => expect(form.onSubmit).toHaveBeenCalledWith(expect.objectContaining({ level: 'success' })));
  expect(service.get()).toMatchObject({ phoneNumber: NEW_NUMBER, address: { zipCode: '2317' } });
});

test('a second save keeps a number that is still being saved', async () => {
  const { service, network } = keepProfile();
  let answer = () => {};
  service.answer = () => new Promise((resolve) => (answer = () => resolve(jsonResponse(service.get()))));
  const first = await openForm();
  await act(async () => first.result.current.change({ phoneNumber: NEW_NUMBER }));
  await act(async () => void first.result.current.submit());

  const second = await openForm();
  await act(async () => second.result.current.change({ zipCode: '2317' }));
  await act(async () => void second.result.current.submit());
  expect(network.requests.filter(({ method }) => method !== 'GET')).toHaveLength(1);
  const finish = answer;
  service.answer = async () => jsonResponse(service.get());
  await act(async () => finish());
  await waitFor(() => expect(second.onSubmit).toHaveBeenCalledWith(expect.objectContaining({ level: 'success' })));
  expect(service.get()).toMatchObject({ phoneNumber: NEW_NUMBER, address: { zipCode: '2317' } });
  expect(second.result.current.fields).toMatchObject({ phoneNumber: NEW_NUMBER, zipCode: '2317' });
});

test('a second save keeps a number that was saved although a failure was reported', async () => {
  const { service, network } = keepProfile();
  const answer = network.answer;
  network.answer = (request) => {
    if (request.method === 'POST') answer(request);
    return networkFailure();
  };
  const first = await openForm();
  await act(async () => first.result.current.change({ phoneNumber: NEW_NUMBER }));
  await act(async () => void first.result.current.submit());
  await waitFor(() => expect(first.onSubmit).toHaveBeenCalledWith(expect.objectContaining({ level: 'error' })));
  network.answer = answer;
  const second = await openForm();
  await act(async () => second.result.current.change({ zipCode: '2317' }));
  await act(async () => void second.result.current.submit());
  await waitFor(() => expect(second.onSubmit).toHaveBeenCalledWith(expect.objectContaining({ level: 'success' })));
  expect(service.get()).toMatchObject({ phoneNumber: NEW_NUMBER, address: { zipCode: '2317' } });
});

test('reports a failure if a change of only the calling code wasn’t saved', async () => {
  const { network } = keepProfile();
  network.answer = ({ method }) => (method === 'GET' ? jsonResponse(kari) : networkFailure());
  const { result, onSubmit } = await openForm();
  await act(async () => result.current.change({ phoneNumber: { ...kari.phoneNumber, countryCode: '46' } }));
  await act(async () => void result.current.submit());
  await waitFor(() => expect(onSubmit).toHaveBeenCalledWith(expect.objectContaining({ level: 'error' })));
});

test('doesn’t wait for an unfinished save of the previous traveller', async () => {
  const { service } = keepProfile();
  const stopFollowing = followLogin();
  service.answer = () => new Promise(() => {});
  const { result, onSubmit } = await openForm();
  await act(async () => result.current.change({ firstName: 'Karianne' }));
  await act(async () => void result.current.submit());
  await act(() => setUserProfileState({ ...kari, userId: '43' } as unknown as UserProfile));
  service.answer = async () => jsonResponse(service.get());
  const next = await openForm();
  await act(async () => next.result.current.change({ firstName: 'Sven' }));
  await act(async () => void next.result.current.submit());
  await waitFor(() => expect(next.onSubmit).toHaveBeenCalledWith(expect.objectContaining({ level: 'success' })));
  expect(onSubmit).not.toHaveBeenCalled();
  stopFollowing();
});

test('keeps typed text when the profile changes, and treats a lost answer as saved if it was', async () => {
  const { service } = keepProfile();
  service.answer = networkFailure;
  const { result, onSubmit } = await openForm();
  await act(async () => result.current.change({ firstName: 'Karianne' }));
  await act(() => setUserProfileState({ ...kari, firstName: 'K', lastName: 'Dahl' } as unknown as UserProfile));
  expect(result.current.fields).toMatchObject({ firstName: 'Karianne', lastName: 'Dahl' });
  await act(async () => void result.current.submit());
  await waitFor(() => expect(onSubmit).toHaveBeenCalledWith(expect.objectContaining({ level: 'success' })));
  expect(result.current.fields.firstName).toBe('Karianne');
});
