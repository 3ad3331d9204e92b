import { screen } from '@testing-library/react-native';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { renderWithApp } from '../../../testing/renderWithApp';
import { TaxiDeclarationText } from './TaxiDeclarationText';

jest.mock('../../../components/screenReaderState', () => ({ useIsScreenReaderEnabled: () => true }));

test('links that stand apart are no texts: VoiceOver would press where they stood before a scroll', async () => {
  setLanguage('no');
  await renderWithApp(<TaxiDeclarationText />);
  expect(screen.getAllByRole('link').map(({ type }) => type)).toEqual(['View', 'View']);
});
