import { screen } from '@testing-library/react-native';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { renderWithApp } from '../../../testing/renderWithApp';
import { TaxiDeclarationText } from './TaxiDeclarationText';

jest.mock('../../../components/screenReaderState', () => ({ useIsScreenReaderEnabled: () => true }));

test('with a screen reader, renders separate links as views so that VoiceOver presses them', async () => {
  setLanguage('no');
  await renderWithApp(<TaxiDeclarationText />);
  expect(screen.getAllByRole('link').map(({ type }) => type)).toEqual(['View', 'View']);
});
