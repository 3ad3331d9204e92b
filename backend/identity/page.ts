/*
 * Draws the HTML page for any of the sign-in forms, in the chosen language. drawPage sets the
 * frame, the error and the buttons, and drawField adds each input from the form's field list.
 * Typed values and the cancel address are escaped on the way in; texts, field names and test
 * account lines are inserted as they are, so markup in them would take effect.
 */
import type { Field, Form } from './forms.ts';
import { testAccounts } from './testAccounts.ts';
import { type Locale, type TextKey, type Texts, texts as textsOf } from './texts.ts';

/**
 * Replaces each special character by its numeric code in a single pass, so '<' becomes '&#60;' and
 * the new ampersand isn't escaped again. Both kinds of quotes are covered because values also
 * stand inside attributes.
 */
const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (letter) => `&#${letter.charCodeAt(0)};`);

const STYLE = `
  * { box-sizing: border-box; margin: 0 }
  body { font: 16px/24px system-ui, sans-serif; color: #2B2B2C; background: #CCEAE4; min-height: 100vh }
  main { max-width: 420px; margin: 0 auto; padding: 48px 18px 24px }
  .brand { color: #00453E; font-size: 18px; font-weight: 700; letter-spacing: .02em }
  h1 { color: #00453E; font-size: 28px; line-height: 36px; margin: 6px 0 24px }
  form, aside { background: #fff; border-radius: 12px; padding: 24px 18px }
  aside { margin-top: 18px; padding: 12px 18px; font-size: 14px; line-height: 21px; background: #E5F4F1 }
  aside b { display: block }
  label { display: block; font-weight: 600; margin-bottom: 6px }
  input { width: 100%; height: 48px; padding: 0 12px; font: inherit; border: 1px solid #888B8E; border-radius: 6px }
  .field { margin-bottom: 18px }
  .hint { color: #606568; font-size: 14px; margin-top: 3px }
  [role=alert] { background: #FDE6E6; border-left: 3px solid #ED0000; border-radius: 3px; padding: 12px; margin-bottom: 18px }
  button, a { display: block; width: 100%; min-height: 48px; border-radius: 24px; font: inherit; text-align: center }
  button { border: 0; background: #00685E; color: #fff; font-weight: 700; cursor: pointer }
  button:hover { background: #00453E }
  a { margin-top: 6px; padding: 12px; color: #00453E }
  input:focus-visible, button:focus-visible, a:focus-visible { outline: 3px solid #33AA95; outline-offset: 2px }
`;

/**
 * The field's name links the label to the input and is the key in the posted body. The hint has
 * its own ID, so that screen readers read it with the input.
 */
const drawField = (field: Field, texts: Texts, values: Record<string, string>) => `
  <div class="field">
    <label for="${field.name}">${texts[field.label]}</label>
    <input id="${field.name}" name="${field.name}" type="${field.type}" autocomplete="${field.autocomplete}" required
      value="${field.type === 'password' ? '' : escapeHtml(values[field.name] ?? '')}"
      ${field.hint ? `aria-describedby="${field.name}-hint"` : ''}>
    ${field.hint ? `<p class="hint" id="${field.name}-hint">${texts[field.hint]}</p>` : ''}
  </div>`;

interface PageOptions {
  form: Form;
  locale: Locale;
  /**
   * The complete address, including the error and state for the app. It contains an ampersand, so
   * it is escaped when it goes into the link.
   */
  cancelAddress: string;
  /** The values typed so far. Passwords are never sent back. */
  values?: Record<string, string>;
  /**
   * A key into the texts, not the message itself.
   */
  error?: TextKey;
}

/**
 * The form has no action, so the browser posts to the current address and the query with the app's
 * request comes along. With novalidate the browser skips its own checks, which leaves the error
 * messages to submit. Test accounts appear only for forms that can describe them.
 */
export function drawPage({ form, locale, cancelAddress, values = {}, error }: PageOptions): string {
  const texts: Texts = textsOf[locale];
  return `<!doctype html>
<html lang="${locale}">
<head>
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <title>${texts[form.title]} – Tavo</title>
  <link rel="icon" href="data:,">
  <style>${STYLE}</style>
</head>
<body>
  <main>
    <p class="brand">Tavo</p>
    <h1>${texts[form.title]}</h1>
    <form method="post" novalidate>
      ${error ? `<p role="alert">${texts[error]}</p>` : ''}
      ${form.fields.map((field) => drawField(field, texts, values)).join('')}
      <button>${texts[form.button]}</button>
      <a href="${escapeHtml(cancelAddress)}">${texts.cancel}</a>
    </form>
    ${form.describeTestAccount ? `<aside><b>${texts.test_accounts}</b>${testAccounts.map(form.describeTestAccount).join('<br>')}</aside>` : ''}
  </main>
</body>
</html>`;
}
