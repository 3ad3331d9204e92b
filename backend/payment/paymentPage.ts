import type { Attempt } from '../orders/payments.ts';
import { type Language, translateText } from '../translateAnswer.ts';

interface Page {
  language: Language;
  title: string;
  /** The amount as text. */
  amount: string;
  /** Defines `tell`, which is called with "OK" or "Cancel" after a press, to inform the app. */
  script: string;
}

/** Imitates a bank's payment page or, in a separate tab, the Vipps app. */
export function drawPaymentPage({ language, title, amount, script }: Page): string {
  const say = (norwegian: string) => translateText(norwegian, language);
  return `<!doctype html>
<html lang="${language}">
<head>
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <title>${say(title)}</title>
  <link rel="icon" href="data:,">
  <style>
    * { box-sizing: border-box; margin: 0 }
    body { font: 16px/24px system-ui, sans-serif; color: #2B2B2C; background: #fff; padding: 36px 18px; text-align: center }
    h1 { font-size: 21px; line-height: 30px }
    p { margin: 6px 0 }
    .amount { font-size: 32px; line-height: 42px; font-weight: 700; margin: 18px 0 24px }
    button { display: block; width: 100%; min-height: 48px; margin-top: 12px; border-radius: 24px; font: inherit;
      border: 1px solid #888B8E; background: #fff; color: inherit; cursor: pointer }
    button:first-of-type { border: 0; background: #00685E; color: #fff; font-weight: 700 }
    button:focus-visible { outline: 3px solid #33AA95; outline-offset: 2px }
  </style>
</head>
<body>
  <h1>${say(title)}</h1>
  <p>${say('Her prøves betalingen. Ingen penger flyttes.')}</p>
  <p class="amount">${amount}</p>
  <button data-result="approve" data-message="OK">${say('Godkjenn')}</button>
  <button data-result="cancel" data-message="Cancel">${say('Avbryt')}</button>
  <button data-result="approve">${say('Godkjenn uten å si fra')}</button>
  <p role="status"></p>
  <script>
    ${script}
    document.addEventListener('click', async ({ target }) => {
      const { result, message } = target.dataset;
      if (result) {
        const answer = await fetch(location.pathname + '/' + result, { method: 'POST' });
        if (!answer.ok) return void (document.querySelector('[role=status]').textContent = '${say('Betalingen gikk ikke gjennom.')}');
        document.querySelector('[role=status]').textContent = result === 'approve' ? '${say('Betalt')}' : '${say('Avbrutt')}';
      }
      if (message) tell(message);
    });
  </script>
</body>
</html>`;
}

/** Informs the app by a message: phones listen to the page's own window, browsers to the parent of the frame. */
export const TELL_BY_MESSAGE = "const tell = (message) => window.parent.postMessage(message, '*');";

/** Returns to the app by a link, as Vipps does. */
export const TELL_BY_LINK = `const tell = (message) => {
      const status = message === 'OK' ? 100 : 202;
      localStorage.setItem('tavo.vippsCallback', 'com.tavo://tavo/order-confirmation/vipps?status=' + status + '&at=' + Date.now());
      window.close();
    };`;

/** Returns as banks and Swish do, by a link that only the SDK of the card checkout reads. */
export const tellByReturn = ({ id, returnUrl }: Attempt) => `const tell = () => {
      localStorage.setItem('tavo.adyenReturn', "${encodeURI(returnUrl ?? '')}?redirectResult=${id}&at=" + Date.now());
      window.close();
    };`;
