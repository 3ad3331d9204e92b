import { addMediumBoldToMarkedText } from './addMediumBoldToMarkedText';

test('makes text between asterisks bold', () => {
  const bold = { props: { variant: 'md', fontWeight: 'bold', children: 'Oslo' } };
  expect(addMediumBoldToMarkedText('From *Oslo* today')).toMatchObject(['From ', bold, ' today']);
  expect(addMediumBoldToMarkedText('*Oslo')).toMatchObject(['', bold]);
  expect(addMediumBoldToMarkedText('No marks')).toEqual(['No marks']);
});
