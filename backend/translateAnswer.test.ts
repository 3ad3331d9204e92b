import { readLanguage, translateAnswer } from './translateAnswer.ts';

test.each([
  ['en-GB,en;q=0.9,nb;q=0.8', 'en'],
  ['de-DE, sv;q=0.7', 'sv'],
  ['nn', 'no'],
  ['', 'no'],
  [undefined, 'no'],
])('a request with the languages “%s” is answered in %s', (wishes, language) => {
  expect(readLanguage(wishes)).toBe(language);
});

test('translates an answer’s texts, but no names, numbers or keys', () => {
  const answer = {
    Barn: [{ name: 'Fullfleks', count: 2, seat: null }],
    from: 'Lavprisveien 3',
    message: 'Kjørte fra Moss (Kiel $1), 8 min forsinket',
    zones: 'Gjelder i Sone 1, Sone 2V',
  };
  expect(translateAnswer(answer, 'en')).toEqual({
    Barn: [{ name: 'Full flex', count: 2, seat: null }],
    from: 'Lavprisveien 3',
    message: 'Left Moss (Kiel $1), 8 min late',
    zones: 'Valid in Zone 1, Zone 2V',
  });
  expect(translateAnswer(answer, 'no')).toBe(answer);
});
