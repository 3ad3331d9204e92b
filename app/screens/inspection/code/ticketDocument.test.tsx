import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { retryAfterReturn } from '../../../core/remoteData/failedReads';
import { removeTravellerData } from '../../../core/storage/travellersKeys';
import { boughtTrip, validation } from '../../../testing/boughtTrip';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { InspectableItem } from '../entry/getValidTickets';
import { useTicketDocuments } from '../entry/useTicketDocuments';
import { ValidationDataFailed } from './ValidationDataFailed';

const mockFiles = new Map<string, string>();
/** Responds to downloads. Undefined means no network. */
let backend: (() => Promise<string>) | undefined;

jest.mock('../../../platform/userFiles', () => ({
  ticketFiles: {
    download: async (_url: string, _user: string, name: string) => mockFiles.set(name, await mockFetch()),
    open: async (_user: string, name: string) => mockFiles.get(name),
    release: () => {},
    removeAllBut: async () => mockFiles.clear(),
  },
}));
jest.mock('../../../components/pdf/LoadedPdfPage', () => {
  const { Text } = jest.requireActual('react-native');
  return { LoadedPdfPage: ({ url }: { url: string }) => <Text>{url}</Text>, preloadPdfPage: () => {} };
});
const mockFetch = () => (backend ? backend() : Promise.reject(new Error('No network')));

const show = () =>
  renderWithApp(
    <ValidationDataFailed
      ticket={{ ticketId: 'order/1', pdfUrl: 'https://tavo.example/1.pdf' }}
      referenceNumber={undefined}
      onRetry={() => {}}
    />,
  );
const open = () => fireEvent.press(screen.getByRole('button', { name: 'Vis PDF-billett' }));

test('without network, shows a PDF loaded earlier, until the traveller signs out', async () => {
  backend = async () => 'seat 12';
  const platform = await show();
  await waitFor(() => expect(mockFiles.size).toBe(1));
  await platform.unmount();

  backend = undefined;
  const tunnel = await show();
  await open();
  expect(await screen.findByText('seat 12')).toBeOnTheScreen();
  await tunnel.unmount();

  backend = async () => 'seat 14';
  const station = await show();
  await open();
  expect(await screen.findByText('seat 14')).toBeOnTheScreen();
  await station.unmount();

  removeTravellerData();
  backend = undefined;
  await show();
  await open();
  expect(await screen.findByText(/^Klarte ikke vise PDF/)).toBeOnTheScreen();
});

test('downloads the PDF of a ticket without a code before the ticket is opened', async () => {
  mockFiles.clear();
  backend = async () => 'seat 12';
  const tickets = [
    { ticketId: 'pdf', validationFetchInfo: undefined },
    { ticketId: 'elsewhere', validationFetchInfo: undefined, belongsTo: { belongsOn: 'OTHER' } },
    { ticketId: 'code' },
  ];
  const validations = tickets.map((ticket) => validation({ pdfUrl: 'https://tavo.example/1.pdf', ...ticket }));
  const trip = { ...boughtTrip({ validations }), type: 'trip' } as unknown as InspectableItem;
  await renderHook(() => useTicketDocuments([trip]));
  await waitFor(() => expect([...mockFiles.keys()]).toEqual(['pdf.pdf']));
});

test('shows the stored PDF if the network hangs; opening loads a missing one', async () => {
  backend = undefined;
  const first = await show();
  await act(async () => {});
  backend = async () => 'seat 12';
  await open();
  expect(await screen.findByText('seat 12')).toBeOnTheScreen();
  await first.unmount();

  jest.useFakeTimers();
  backend = () => new Promise(() => {});
  await show();
  await open();
  await act(() => jest.advanceTimersByTimeAsync(3500));
  expect(screen.getByText('seat 12')).toBeOnTheScreen();
  jest.useRealTimers();
});

test('loads a PDF again at the traveller’s return if a locked phone cut off the download', async () => {
  mockFiles.clear();
  let cutOff = (_reason: Error) => {};
  backend = () => new Promise((_, reject) => (cutOff = reject));
  await show();
  await open();
  await act(async () => retryAfterReturn());
  backend = async () => 'seat 12';
  await act(async () => cutOff(new Error('cancelled')));
  expect(screen.getByText(/^Klarte ikke vise PDF/)).toBeOnTheScreen();
  await waitFor(() => expect(mockFiles.size).toBe(1));
  await open();
  expect(await screen.findByText('seat 12')).toBeOnTheScreen();
});
