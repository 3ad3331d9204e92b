import { act, fireEvent, screen } from '@testing-library/react-native';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { createStore } from 'jotai';
import { BottomSnackbar } from '../../../components/messages/BottomSnackbar';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { boughtTrip } from '../../../testing/boughtTrip';
import { followFocus } from '../../../testing/followFocus';
import { renderInStack } from '../../../testing/renderInStack';
import type { Trip } from '../../../travel/trips/trip';
import { compensationAndDiscountDataAtom } from '../claimRecord';
import { UploadExpensesScreen } from './UploadExpensesScreen';

jest.mock('expo-image-picker');

const pick = launchImageLibraryAsync as jest.Mock;

beforeAll(() => setLanguage('en'));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const Screen = () => (
  <>
    <UploadExpensesScreen />
    <BottomSnackbar />
  </>
);

async function open(uploadIsMandatory: boolean) {
  let store = createStore();
  await renderInStack({ Screen }, { uploadIsMandatory }, (created) => {
    store = created;
    store.set(compensationAndDiscountDataAtom, {
      trip: boughtTrip() as unknown as Trip,
      applicationType: 'OTHER',
      contactInfo: { firstName: '', lastName: '', email: '' },
    });
  });
  const press = async (name: string) => {
    await act(() => jest.advanceTimersByTimeAsync(500));
    await fireEvent.press(screen.getByRole('button', { name }));
    await act(() => jest.advanceTimersByTimeAsync(0));
  };
  return { press, getImages: () => store.get(compensationAndDiscountDataAtom)?.images };
}

const answer = (...assets: object[]) => pick.mockResolvedValueOnce({ canceled: false, assets });

test('adds new photos after the others, and deletes one at a time', async () => {
  const { press, getImages } = await open(true);
  expect(screen.getByRole('button', { name: 'Upload at least one image' })).toBeDisabled();
  answer({ uri: 'file:///1', type: 'image', mimeType: 'image/png', fileName: 'taxi.png' });
  const focused = followFocus();
  await press('Add file');
  expect(screen.getByText('You have uploaded 1 file')).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(150));
  expect(focused.at(-1)).toBe('You have uploaded 1 file');
  expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled();
  answer(
    { uri: 'file:///2', type: 'image', fileName: null },
    { uri: 'file:///3', type: 'image', mimeType: 'image/heic' },
  );
  await press('Add new file');
  const [first, second, third] = [
    { uri: 'file:///1', fileName: 'taxi.png', type: 'image/png' },
    { uri: 'file:///2', fileName: 'photo-1.jpg', type: 'image/jpeg' },
    { uri: 'file:///3', fileName: 'photo-2.heic', type: 'image/heic' },
  ];
  expect(getImages()).toEqual([first, second, third]);

  await press('Delete file 1');
  await fireEvent.press(screen.getByRole('button', { name: 'Delete file 1' })); // of the same double press
  expect(getImages()).toEqual([second, third]);
  await press('Delete file 2');
  await press('Delete file 1');
  expect(getImages()).toEqual([]);
  await act(() => jest.advanceTimersByTimeAsync(150));
  expect(focused.at(-1)).toBe('Add file');
  expect(screen.getByRole('button', { name: 'Upload at least one image' })).toBeDisabled();
});

test('blocks going on while an iPhone is still fetching a chosen photo', async () => {
  const { press } = await open(false);
  const fetched = Promise.withResolvers<object>();
  pick.mockReturnValueOnce(fetched.promise);
  await press('Add file');
  expect(screen.getByRole('button', { name: /^Add file/ })).toBeBusy();
  expect(screen.getByRole('button', { name: /^Continue/ })).toBeBusy();
  await act(async () => fetched.resolve({ canceled: true, assets: null }));
  expect(screen.getByRole('button', { name: 'Add file' })).not.toBeBusy();
  expect(screen.getByRole('button', { name: 'Continue' })).not.toBeBusy();
});

test('shows an error if the photo picker fails, but not if it is closed', async () => {
  const { press, getImages } = await open(false);
  expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled();
  pick.mockResolvedValueOnce({ canceled: true, assets: null });
  await press('Add file');
  expect(screen.queryByText(/^Something went wrong/)).toBeNull();
  pick.mockRejectedValueOnce(new Error('No photos here'));
  await press('Add file');
  expect(screen.getByText('Something went wrong during the image upload')).toBeTruthy();
  expect(getImages()).toBeUndefined();
});
