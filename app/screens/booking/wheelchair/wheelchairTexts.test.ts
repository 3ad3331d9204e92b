import { getWheelchairSizeText } from './wheelchairTexts';

test('a wheelchair size that the app doesn’t know keeps its name', () => {
  expect(['LARGE', 'MEDIUM'].map(getWheelchairSizeText)).toEqual(['Stor rullestol', 'Medium']);
});
