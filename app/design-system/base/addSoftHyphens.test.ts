const { addSoftHyphens } = jest.requireActual<typeof import('./addSoftHyphens')>('./addSoftHyphens');

test.each([
  'Kvitterings|preferanse',
  'Bruk internett|forbindelse',
  'Tilläggs|tjänster',
  'KOLLEKTIV|TRAFIKK',
  'Kontakt oss om passasjerene',
  'Endre e-post|adresse',
])('puts soft hyphens in the right place: %s', (text) => {
  expect(addSoftHyphens(text.replace('|', '')).replace('\u00AD', '|')).toBe(text);
});
