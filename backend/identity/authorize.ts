/*
 * Plays the sign-in server of an OAuth flow with PKCE. Both routes validate the app's query with
 * readQuestion and look up the session cookie; GET shows a form or finishes at once, and POST
 * submits the form. Success ends in finish, which sends the browser back to the app with a code,
 * while a form that needs a session may first lead through sign-in.
 */
import { type Answer, type Call, HttpError, type Routes } from '../router.ts';
import type { Grant } from '../world.ts';
import { type Account, findAccountById } from './accounts.ts';
import { type Form, forms, signIn } from './forms.ts';
import { drawPage } from './page.ts';
import { findLocale } from './texts.ts';
import { randomToken } from './tokens.ts';

/**
 * One minute, in milliseconds.
 */
const CODE_LIFETIME = 60_000;
const COOKIE = 'tavo-session';

/** Reads the app's request. Codes are never sent to unknown addresses. */
function readQuestion({ url, params, request }: Call) {
  const query = url.searchParams;
  const policy = params.policy ?? '';
  // The own-property check keeps a policy such as 'constructor' from finding something inherited.
  const form = Object.hasOwn(forms, policy) ? forms[policy] : undefined;
  const redirectUri = query.get('redirect_uri') ?? '';
  // Compared as whole strings, so a longer path or an added query doesn't match. The second
  // address is on the host that this request was sent to.
  const allowed = ['com.tavo://oauth2callback/', `http://${request.headers.host}/oauth2callback`];
  if (!form) throw new HttpError(404, 'There is no such policy');
  if (!allowed.includes(redirectUri)) throw new HttpError(400, 'This redirect address is not the app’s');
  // Only the hashed S256 form is accepted, not a plain challenge.
  const challenge = query.get('code_challenge');
  if (!challenge || query.get('code_challenge_method') !== 'S256')
    throw new HttpError(400, 'A code challenge is missing');
  return { form, redirectUri, challenge, state: query.get('state') ?? '', isForced: query.get('prompt') === 'login' };
}

type Question = ReturnType<typeof readQuestion>;

/**
 * Returns the app's state with codes and errors alike, so that the app can match the answer to its
 * request.
 */
const goBack = ({ redirectUri, state }: Question, result: Record<string, string>) =>
  `${redirectUri}?${new URLSearchParams({ ...result, state })}`;

/**
 * An unknown or missing session ID gives undefined, the same as not being signed in.
 */
function readSession({ world, request }: Call): Account | undefined {
  const id = new RegExp(`${COOKIE}=([\\w-]+)`).exec(request.headers.cookie ?? '')?.[1];
  return id ? findAccountById(world, world.sessions.get(id)) : undefined;
}

function showForm(
  { url, body }: Call,
  question: Question,
  form: Form,
  error?: Parameters<typeof drawPage>[0]['error'],
) {
  // The body goes back in as values, so typed text survives an error.
  const locale = findLocale(url.searchParams.get('ui_locales'));
  const cancelAddress = goBack(question, { error: 'access_denied' });
  return {
    html: drawPage({ form, locale, cancelAddress, values: body, ...(error && { error }) }),
  };
}

/** Redirects to the app with a one-time code, and stores the session. */
function finish({ world, params }: Call, question: Question, { userId, claims }: Omit<Grant, 'policy'>): Answer {
  const [code, session] = [randomToken(), randomToken()];
  const { challenge, redirectUri } = question;
  const expires = world.now().getTime() + CODE_LIFETIME;
  // Stored with the challenge and redirect address it was issued for, so the code stays tied to
  // this one request.
  world.codes.set(code, { policy: params.policy ?? '', userId, claims, challenge, redirectUri, expires });
  world.sessions.set(session, userId);
  const cookie = `${COOKIE}=${session}; HttpOnly; SameSite=Lax; Path=/identity`;
  // Status 303 makes the browser continue with GET, even after a posted form.
  return { status: 303, headers: { Location: goBack(question, { code }), 'Set-Cookie': cookie } };
}

export const authorizeRoutes: Routes = {
  'GET /identity/:policy/oauth2/v2.0/authorize': (call) => {
    const question = readQuestion(call);
    const account = readSession(call);
    // Only plain sign-in can be skipped with a session; the other forms have something to fill in.
    // prompt=login turns the shortcut off.
    if (question.form === signIn && account && !question.isForced) {
      return finish(call, question, { userId: account.userId, claims: {} });
    }
    return showForm(call, question, question.form.needsSession && !account ? signIn : question.form);
  },

  'POST /identity/:policy/oauth2/v2.0/authorize': (call) => {
    const question = readQuestion(call);
    const session = readSession(call);
    // Repeats the decision made by GET, so that the posted fields reach the form that was shown.
    const isSigningInFirst = Boolean(question.form.needsSession) && !session;
    const form = isSigningInFirst ? signIn : question.form;
    const outcome = form.submit(call.world, call.body, session);
    if ('error' in outcome) return showForm(call, question, form, outcome.error);
    const { account, claims = {} } = outcome;
    if (!isSigningInFirst) return finish(call, question, { userId: account.userId, claims });
    // Signed in: continues to the requested form.
    const id = randomToken();
    call.world.sessions.set(id, account.userId);
    const cookie = `${COOKIE}=${id}; HttpOnly; SameSite=Lax; Path=/identity`;
    // Leads back to the same address with its whole query. The new cookie then makes GET show the
    // form that was asked for.
    return { status: 303, headers: { Location: call.url.pathname + call.url.search, 'Set-Cookie': cookie } };
  },
};
