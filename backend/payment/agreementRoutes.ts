import { randomUUID } from 'node:crypto';
import { getPayments } from '../orders/payments.ts';
import { HttpError, ownUserId, type Routes } from '../router.ts';
import { readLanguage } from '../translateAnswer.ts';
import { drawPaymentPage, TELL_BY_MESSAGE } from './paymentPage.ts';
import { storeCard } from './paymentRoutes.ts';

const AGREEMENTS = '/booking/api/users/:userId/payment-agreements';
const TERMINAL = '/payment/terminal/:id';

/** The traveller's stored cards, and the terminal for adding one. The checkouts use the same cards. */
export const agreementRoutes: Routes = {
  [`GET ${AGREEMENTS}`]: (call) => ({
    json: (getPayments(call.world).cards.get(ownUserId(call)) ?? []).map((card) => ({
      paymentAgreementId: String(card.id),
      paymentType: card.paymentType,
      maskCardNumber: `************${card.lastFour}`,
      expiryMonth: card.expiryMonth,
      expiryYear: card.expiryYear,
      paymentCategory: 'CARD',
    })),
  }),
  [`POST ${AGREEMENTS}`]: (call) => {
    const recurringPaymentId = randomUUID();
    getPayments(call.world).registrations.set(recurringPaymentId, { userId: ownUserId(call), isApproved: false });
    const terminalUri = `http://${call.request.headers.host}/payment/terminal/${recurringPaymentId}?language=${readLanguage(call.request.headers['accept-language'])}`;
    return { json: { terminalUri, recurringPaymentId } };
  },
  [`PUT ${AGREEMENTS}/:id/authorize`]: (call) => {
    const { registrations } = getPayments(call.world);
    const userId = ownUserId(call);
    const registration = registrations.get(call.params.id ?? '');
    if (registration?.userId !== userId) throw new HttpError(404, 'Kortet finnes ikke');
    if (!registration.isApproved) throw new HttpError(409, 'Kortet ble ikke godkjent');
    registrations.delete(call.params.id ?? '');
    storeCard(call, userId);
    return { status: 204 };
  },
  [`DELETE ${AGREEMENTS}/:id`]: (call) => {
    const { cards } = getPayments(call.world);
    const userId = ownUserId(call);
    const left = (cards.get(userId) ?? []).filter(({ id }) => String(id) !== call.params.id);
    cards.set(userId, left);
    return { status: 204 };
  },
  [`GET ${TERMINAL}`]: ({ url }) => ({
    html: drawPaymentPage({
      language: readLanguage(url.searchParams.get('language') ?? ''),
      title: 'Nytt kort',
      amount: '•••• 5678',
      script: TELL_BY_MESSAGE,
    }),
  }),
  [`POST ${TERMINAL}/approve`]: ({ world, params }) => {
    const registration = getPayments(world).registrations.get(params.id ?? '');
    if (!registration) throw new HttpError(404, 'Kortet finnes ikke');
    registration.isApproved = true;
    return { json: {} };
  },
  [`POST ${TERMINAL}/cancel`]: () => ({ json: {} }),
};
