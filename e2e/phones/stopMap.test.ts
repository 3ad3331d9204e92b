import { test } from './openPhone.ts';

test('the map of stops opens', async ({ phone, system }) => {
  test.skip(system === 'android', 'This build has no key for Google’s maps');
  await phone.press('Søk og kjøp');
  await phone.press(/^Avganger og ankomster/);
  await phone.press('Vis i kart');
  await phone.see('Aktiver min posisjon');
});
