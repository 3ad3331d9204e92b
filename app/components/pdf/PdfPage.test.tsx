import { act, waitFor } from '@testing-library/react-native';
import { renderWithApp } from '../../testing/renderWithApp';
import { PdfPage } from './PdfPage';

/** The phone's files, and the downloads that run. */
const mockFiles = new Set<string>();
const mockDownloads: { path: string; end: () => void; fail: () => void }[] = [];

jest.mock('react-native-pdf/fabric/RNPDFPdfNativeComponent', () => ({ __esModule: true, default: () => null }));
jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: {
    fs: {
      dirs: { CacheDir: '/cache' },
      unlink: async (path: string) => void mockFiles.delete(path),
      cp: async (from: string, to: string) => {
        if (!mockFiles.has(from)) throw new Error('ENOENT');
        mockFiles.add(to);
      },
    },
    config: ({ path }: { path: string }) => ({
      fetch: () => {
        const download = new Promise((resolve, reject) => {
          mockFiles.add(path);
          const end = () => resolve({ path: () => path, respInfo: { status: 200, headers: {} } });
          mockDownloads.push({ path, end, fail: () => reject(new Error('No network')) });
        });
        return Object.assign(download, { progress: () => download });
      },
    }),
  },
}));

test.each(['end', 'fail'] as const)(
  'a ticket closed while it loads can be opened again: the first load may %s',
  async (outcome) => {
    mockDownloads.length = 0;
    const onError = jest.fn();
    const page = <PdfPage url="https://tavo.example/ticket.pdf" headers={{}} title="Billett" onError={onError} />;
    const first = await renderWithApp(page);
    await waitFor(() => expect(mockDownloads).toHaveLength(1));
    await first.unmount();
    await renderWithApp(page);
    await waitFor(() => expect(mockDownloads).toHaveLength(2));
    await act(async () => mockDownloads[0]?.[outcome]());
    await act(async () => mockDownloads[1]?.end());
    expect(onError).not.toHaveBeenCalled();
  },
);
