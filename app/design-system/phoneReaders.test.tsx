import { fireEvent, screen } from '@testing-library/react-native';
import { setLanguage } from '../core/texts/currentLanguage';
import { PHONES, poseAs } from '../testing/readAloud';
import { renderWithApp } from '../testing/renderWithApp';
import { Button } from './Button';
import { ChoiceButton } from './ChoiceButton';
import { Expandable } from './Expandable';
import { FieldWithError } from './FieldWithError';
import { MarkdownText } from './MarkdownText';
import { StaticAlert } from './StaticAlert';
import { Text } from './Text';

const { joinSpans } = jest.requireActual<typeof import('./base/joinSpans')>('./base/joinSpans');

afterEach(() => jest.restoreAllMocks());

test.each([
  ['no', 'nb'],
  ['en', 'en'],
] as const)('iPhones read texts in the app’s language: %s', async (language, voice) => {
  setLanguage(language);
  await renderWithApp(
    <>
      <Text>Tog</Text>
      <Button>Buss</Button>
      <MarkdownText>Ferge til **Moss**</MarkdownText>
    </>,
  );
  expect(screen.getByText('Tog')).toHaveProp('accessibilityLanguage', voice);
  expect(screen.getByRole('button')).toHaveProp('accessibilityLanguage', voice);
  // For nested texts only the outer one's language counts.
  expect(screen.getByText('Ferge til Moss')).toHaveProp('accessibilityLanguage', voice);
});

test('on Android, keeps the view that announces a field’s error even while it is empty', async () => {
  await renderWithApp(<FieldWithError error={undefined}>{null}</FieldWithError>);
  const [place] = screen.container.queryAll(({ props }) => props.accessibilityLiveRegion === 'polite');
  expect(place).toHaveProp('collapsable', false);
});

test('Android’s screen reader stops at an error’s text, not at the box around it', async () => {
  poseAs('android');
  await renderWithApp(<StaticAlert variant="error">Feil</StaticAlert>);
  expect(screen.container.queryAll(({ props }) => props.accessibilityRole)).toEqual([]);
  expect(screen.container.queryAll(({ props }) => props.accessibilityLiveRegion)).toHaveLength(1);
});

test.each(PHONES)('tells screen readers which of two buttons is chosen: %s', async (phone) => {
  poseAs(phone);
  const values = ['ut', 'hjem'].map((value) => ({ value, label: value }));
  await renderWithApp(<ChoiceButton values={values} selectedValue="hjem" />);
  const states = screen.getAllByRole('togglebutton').map(({ props }) => props.accessibilityState);
  const name = phone === 'android' ? 'checked' : 'selected';
  expect(states).toMatchObject([{ [name]: false }, { [name]: true }]);
});

test('Android’s expand and collapse actions open and close the content', async () => {
  poseAs('android');
  await renderWithApp(<Expandable title="Mer">{null}</Expandable>);
  for (const name of ['expand', 'collapse']) {
    const button = screen.getByRole('button');
    expect(button.props.accessibilityActions).toMatchObject([{ name }]);
    await fireEvent(button, 'accessibilityAction', { nativeEvent: { actionName: name } });
  }
  expect(screen.getByRole('button', { expanded: false })).toBeOnTheScreen();
});

test('joinSpans keeps a time span on one line', () => {
  expect(joinSpans('man. 12:03–13:10, Oslo S–Hamar')).toBe('man. 12:03–\uFEFF13:10, Oslo S–Hamar');
});
