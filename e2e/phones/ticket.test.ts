import { getSales } from '../../backend/orders/orderStore.ts';
import { buyTrip } from '../../backend/tickets/buyTrip.ts';
import { chooseTrainTicket } from '../steps.ts';
import { expect, test } from './openPhone.ts';
import { beginPurchase, payByCard, signIn } from './purchase.ts';

test('buys a train ticket and shows it, also offline', async ({ phone, backend }) => {
  getSales(backend.world).fixedPrices = true;
  await signIn(phone);
  await beginPurchase(phone, 'Oslo S', 'Bergen stasjon');
  await chooseTrainTicket(phone, 'Lavpris');
  await payByCard(phone);

  await phone.press(/Avgang i morgen/);
  await phone.press(/Vis billett/);
  await phone.see('Vogn 3');
  expect([...getSales(backend.world).orders.values()].map(({ status }) => status)).toEqual(['PAID']);

  phone.isOffline = true;
  phone.restart();
  await phone.press('Hjem');
  await phone.press(/Avgang i morgen/);
  await phone.press(/Vis billett/);
  await phone.see('Vogn 3');
  await phone.comeBack();
  await phone.see('Vogn 3');
});

test('keeps a stored PDF ticket if the backend sends a page instead', async ({ phone, backend }) => {
  const path = '/user/ticket.pdf';
  const isKept = (name: string) => name.endsWith('.pdf') && !name.includes('.part/'); // no unfinished downloads
  const getKept = () =>
    [...phone.memory.files].filter(([name]) => isKept(name)).map(([, file]) => JSON.parse(String(file)));
  const show = async () => {
    await phone.press('Hjem');
    await phone.press(/Vis billett/);
    await phone.see('Vis PDF-billett');
  };
  backend.fail({ path: '/user/validationdata', status: 200, json: [] });
  backend.fail({ path, status: 200, json: '%PDF-1.7' });
  await buyTrip(backend.world, {
    from: 'OSL',
    to: 'DRM',
    date: '2026-12-22T11:30:00+01:00',
    change: ({ validations: [adult] }) => ({ validations: [{ ...adult, pdfUrl: backend.address + path }] }),
  });
  await signIn(phone);
  await show();
  await expect.poll(getKept).toEqual(['%PDF-1.7']);

  backend.fail({ path, status: 200, json: 'Logg inn' });
  phone.restart();
  await show();
  await expect.poll(() => backend.world.requests.filter((request) => request.path === path).length).toBe(2);
  phone.isOffline = true;
  phone.restart();
  await show();
  expect(getKept()).toEqual(['%PDF-1.7']);
});
