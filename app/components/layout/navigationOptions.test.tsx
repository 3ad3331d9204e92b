import { blueGreyHeaderStyle, navigationOptionsWithDefaults, whiteHeaderStyle } from './navigationOptions';

test.each([
  [
    'nothing',
    {},
    { headerTitleAlign: 'center', headerBackButtonDisplayMode: 'minimal', headerStyle: whiteHeaderStyle },
  ],
  ['a title alignment', { headerTitleAlign: 'left' }, { headerTitleAlign: 'left' }],
  ['a visible back title', { headerBackTitleVisible: true }, { headerBackButtonDisplayMode: 'default' }],
  [
    'a header style and more',
    { headerStyle: blueGreyHeaderStyle, headerShown: false },
    { headerStyle: blueGreyHeaderStyle, headerShown: false },
  ],
] as const)('a stack that gives %s', (_name, options, expected) => {
  const completed = navigationOptionsWithDefaults(options);
  expect(completed).toMatchObject(expected);
  expect(completed).not.toHaveProperty('headerBackTitleVisible');
});
