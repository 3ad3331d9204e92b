import { screen, userEvent } from '@testing-library/react-native';
import { setLanguage } from '../core/texts/currentLanguage';
import { links } from '../platform/links';
import { renderWithApp } from '../testing/renderWithApp';
import { AppHeader, AppHeaderTitle } from './AppHeader';
import { Link, type LinkProps } from './Link';
import { MarkdownText } from './MarkdownText';
import { TextLink } from './TextLink';

const address = 'https://example.com/timetable';
const countIcons = () => screen.container.queryAll(({ type }) => type === 'RNSVGSvgView').length;
let open: jest.SpyInstance;
beforeEach(() => {
  setLanguage('en');
  open = jest.spyOn(links, 'open').mockRejectedValue(new Error('nothing can open it'));
});
afterEach(() => open.mockRestore());

test.each<[LinkProps, icons: number, opened: string[][]]>([
  [{ href: address }, 1, [[address]]],
  [{ href: address, isExternal: false }, 0, [[address]]],
  [{ isExternal: true }, 1, []],
])('the icon and address of a link with %p', async (props, icons, opened) => {
  const onPress = jest.fn();
  for (const Component of [Link, TextLink]) {
    open.mockClear();
    const { unmount } = await renderWithApp(
      <Component {...props} onPress={onPress}>
        Timetable
      </Component>,
    );
    expect(countIcons()).toBe(icons);
    await userEvent.press(screen.getByRole('link'));
    expect(open.mock.calls).toEqual(opened);
    await unmount();
  }
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('markdown uses typographic quotes and dashes, and shows no indented line as code', async () => {
  await renderWithApp(<MarkdownText>{'    "Plain" -- text'}</MarkdownText>);
  expect(screen.getByText('“Plain” – text')).toBeOnTheScreen();
});

test('markdown can strike through a price', async () => {
  await renderWithApp(<MarkdownText>{'~~199 kr~~ 99 kr'}</MarkdownText>);
  expect(screen.getByText('199 kr').parent).toHaveStyle({ textDecorationLine: 'line-through' });
});

test('a markdown link with bold words becomes several links that can be pressed', async () => {
  await renderWithApp(<MarkdownText>{`See [the **new** timetable](${address})`}</MarkdownText>);
  expect(screen.getAllByRole('link')).toHaveLength(3);
  // A view in a text would be out of a screen reader's reach on iPhones.
  expect(screen.getAllByRole('link').map(({ type }) => type)).toEqual(['Text', 'Text', 'Text']);
  await userEvent.press(screen.getByText(/new/));
  expect(open.mock.calls).toEqual([[address]]);
});

test.each(['the new\ntimetable', '**the new timetable**'])('a markdown link of %p is one link', async (words) => {
  await renderWithApp(<MarkdownText>{`See [${words}](${address})`}</MarkdownText>);
  expect(screen.getAllByRole('link')).toHaveLength(1);
  expect(screen.getByText('the new timetable')).toBeOnTheScreen();
});

test('a markdown link in a paragraph of its own is a view, not part of a text', async () => {
  await renderWithApp(<MarkdownText>{`Ask us.\n\n[Timetable](${address})`}</MarkdownText>);
  expect(screen.getByRole('link').type).toBe('View');
});

test.each(['javascript:alert(1)', 'file:///etc/passwd', 'vbscript:x', 'data:text/html,x'])(
  'markdown never links to %s',
  async (target) => {
    await renderWithApp(<MarkdownText>{`[press](${target})`}</MarkdownText>);
    expect(screen.queryByRole('link')).toBeNull();
  },
);

test('a header keeps its title in the middle with or without buttons', async () => {
  const title = <AppHeaderTitle variant="dual" heading="Choose seats" subHeading="Oslo S" />;
  await renderWithApp(<AppHeader>{title}</AppHeader>);
  const bar = () => screen.getByText('Choose seats').parent?.parent;
  expect(screen.queryByRole('button')).toBeNull();
  expect(bar()?.children).toHaveLength(3);
  const onClose = jest.fn();
  await screen.rerender(<AppHeader onClose={onClose}>{title}</AppHeader>);
  expect(bar()?.children).toHaveLength(3);
  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(onClose).toHaveBeenCalledTimes(1);
});
