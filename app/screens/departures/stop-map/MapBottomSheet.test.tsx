/*
 * Checks at which height the sheet opens, by replacing the library's sheet with a mock that
 * records its props. Index 3 is the last of the four snap points.
 */
import { renderWithApp } from '../../../testing/renderWithApp';
import { MapBottomSheet } from './MapBottomSheet';

/**
 * Jest hoists the mocks below and lets their factories use outer variables if the names start with
 * "mock".
 */
let mockHasScreenReader = false;
const mockSheet = jest.fn((_props: object) => null);
jest.mock('../../../components/screenReaderState', () => ({ useIsScreenReaderEnabled: () => mockHasScreenReader }));
jest.mock('@gorhom/bottom-sheet', () => ({ __esModule: true, default: (props: object) => mockSheet(props) }));

test.each([
  [false, 0],
  [true, 3],
])('opens the whole sheet if a screen reader is on: %p', async (hasScreenReader, index) => {
  mockHasScreenReader = hasScreenReader;
  await renderWithApp(<MapBottomSheet>{null}</MapBottomSheet>);
  expect(mockSheet).toHaveBeenLastCalledWith(expect.objectContaining({ index }));
});
