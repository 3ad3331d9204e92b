import { test } from './openPhone.ts';
import { signIn } from './purchase.ts';

test('a tapped push message starts the app on the message’s screen', async ({ phone }) => {
  await signIn(phone);
  phone.restart({ push: 'tab/varsler' });
  await phone.see('Varsler');
});
