import { test } from './openPhone.ts';
import { signIn } from './purchase.ts';

test('a push message that is tapped starts the app where it leads', async ({ phone }) => {
  await signIn(phone);
  phone.restart({ push: 'tab/varsler' });
  await phone.see('Varsler');
});
