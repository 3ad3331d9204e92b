import { setTimeout } from 'node:timers/promises';
import { answerPage } from '../../e2e/phones/answerPage.ts';
import type { Phone } from '../../e2e/phones/phone.ts';
import type { PossibleActions } from './listActions.ts';

/** Address of the page within the app on which a card payment is approved. */
const BANK = /\/payment\/(card|terminal)\//;
const ANSWERS = ['approve', 'cancel'] as const;

/** Payment methods: two new cards, of which the second has expired, a stored card, and Swish. */
const METHODS = [
  { type: 'scheme', encryptedCardNumber: 'test_4111111111111111' },
  { type: 'scheme', encryptedCardNumber: 'test_4000000000000006' },
  { type: 'scheme', storedPaymentMethodId: '1' },
  { type: 'swish' },
];

/** What a traveller can do in another app or the payment sheet; empty if neither is open. */
export function listWaysToPay(phone: Phone): PossibleActions {
  const { app } = phone;
  const { otherApps, paymentSheet: sheet } = app;
  const { opened } = otherApps;
  const bank = phone.views.find(({ props }) =>
    BANK.test(String((props.newSource as { uri?: string } | undefined)?.uri)),
  );
  if (opened) return { ...listAnswers(opened, 'Vipps', otherApps.comeBack), 'come back': () => otherApps.comeBack() };
  switch (sheet.step) {
    case 'choice':
      return {
        ...Object.fromEntries(
          METHODS.map((method) => [`pay with ${Object.values(method)}`, () => void sheet.pay(method)]),
        ),
        'close the payment sheet': sheet.cancel,
      };
    case 'answer':
      return { 'wait for the payment sheet': () => setTimeout(1000) }; // an answer can take 20 seconds
    case 'page':
      return { ...listAnswers(sheet.page ?? '', 'the bank', app.openLink), 'close the payment sheet': sheet.cancel };
    case 'closed':
      return bank
        ? Object.fromEntries(ANSWERS.map((answer) => [`${answer} on the bank’s page`, () => phone.answerBank(answer)]))
        : {};
  }
}

/** Each answer, once returning by the page's link and once by hand. */
function listAnswers(page: string, who: string, follow: (link: string) => void): PossibleActions {
  const answers = ANSWERS.flatMap((answer): [string, () => unknown][] => [
    [`${answer} at ${who}`, async () => follow(await answerPage(page, answer))],
    [`${answer} at ${who} and come back by hand`, () => answerPage(page, answer)],
  ]);
  return /\/(vipps|bank|swish)\//.test(page) ? Object.fromEntries(answers) : {};
}
