/*
 * Defines what each sign-in page asks for and what happens when it is submitted. The field lists
 * drive the drawing of the page, and submit receives the typed values under the same field names.
 * It returns either a text key for the error or the account, with claims where there is something
 * to tell; checks come before changes, so a refused form leaves accounts as they were.
 */
import type { World } from '../world.ts';
import { type Account, changeEmail, createAccount, findAccount, isPasswordOf, setPassword } from './accounts.ts';
import type { testAccounts } from './testAccounts.ts';
import type { TextKey } from './texts.ts';
import { randomToken } from './tokens.ts';

export interface Field {
  /**
   * Also the key under which submit finds the value, so it must be unique within a form.
   */
  name: string;
  type: 'email' | 'password' | 'tel';
  label: TextKey;
  hint?: TextKey;
  autocomplete: string;
}

/** The user and extra claims for the tokens, or an error. */
type Outcome = { account: Account; claims?: Record<string, unknown> } | { error: TextKey };

export interface Form {
  title: TextKey;
  button: TextKey;
  fields: Field[];
  /** The values to type here for a test account. */
  describeTestAccount?(account: (typeof testAccounts)[number]): string;
  /** Whether the user must be signed in first. */
  needsSession?: boolean;
  /**
   * The last parameter is the account of the session, undefined if nobody is signed in.
   */
  submit(world: World, values: Record<string, string>, account: Account | undefined): Outcome;
}

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
const email: Field = { name: 'email', type: 'email', label: 'email', autocomplete: 'username' };
const password: Field = { name: 'password', type: 'password', label: 'password', autocomplete: 'current-password' };
/**
 * Keeps the name 'password', which is where submit looks for the new one.
 */
const newPassword: Field = { ...password, label: 'password', hint: 'password_rule', autocomplete: 'new-password' };

export const signIn: Form = {
  title: 'sign_in',
  button: 'sign_in',
  fields: [email, password],
  describeTestAccount: (account) => `${account.email}, ${account.password}`,
  submit(world, values) {
    const account = findAccount(world, values.email ?? '');
    // An unknown address and a wrong password give the same error, so the page doesn't tell which
    // addresses have accounts.
    return account && isPasswordOf(account, values.password ?? '') ? { account } : { error: 'wrong_login' };
  },
};

const signInWithVipps: Form = {
  title: 'sign_in_vipps',
  button: 'confirm',
  fields: [{ name: 'phone', type: 'tel', label: 'phone', autocomplete: 'tel' }],
  describeTestAccount: (account) => `${account.profile.phoneNumber.nationalNumber}, ${account.email}`,
  submit(world, values) {
    // Drops the country code only if exactly eight digits follow directly: '4712345678' becomes
    // '12345678', but '47123456' stays whole.
    const number = (values.phone ?? '').replace(/\s|^\+?47(?=\d{8}$)/g, '');
    if (!/^\d{5,}$/.test(number)) return { error: 'bad_phone' };
    const profile = [...world.profiles.values()].find(({ phoneNumber }) => phoneNumber?.nationalNumber === number);
    // Goes from the profile to the account by address, which works because changeEmail updates
    // both.
    const known = profile && findAccount(world, profile.email);
    // A number without an account creates one. Its password is random, since this user signs in by
    // phone number.
    const account =
      known ??
      createAccount(world, {
        email: `${number}@vipps.example.com`,
        password: randomToken(),
        profile: { firstName: 'Vera', lastName: 'Vipps', phoneNumber: { countryCode: '47', nationalNumber: number } },
      });
    // Has to be read before the flag is set, or it would be false at the first login too.
    const isVippsFirstTimeLogin = !account.isLinkedWithVipps;
    account.isLinkedWithVipps = true;
    // A new number gives newUser true and isAccountLinked false. At its next login the account is
    // known, and both are reversed.
    const claims = {
      authenticationSource: 'Vipps',
      newUser: !known,
      isAccountLinked: Boolean(known),
      isVippsFirstTimeLogin,
    };
    return { account, claims };
  },
};

const signUp: Form = {
  title: 'sign_up',
  button: 'sign_up',
  fields: [email, newPassword],
  submit(world, values) {
    if (!EMAIL.test(values.email ?? '')) return { error: 'bad_email' };
    // Has to come before createAccount, which would replace the entry of an existing account with
    // that address.
    if (findAccount(world, values.email ?? '')) return { error: 'taken_email' };
    if ((values.password ?? '').length < 8) return { error: 'short_password' };
    const account = createAccount(world, { email: values.email ?? '', password: values.password ?? '' });
    return { account, claims: { newUser: true } };
  },
};

const changeEmailForm: Form = {
  title: 'change_email',
  button: 'save',
  fields: [{ ...email, label: 'new_email', autocomplete: 'email' }],
  needsSession: true,
  submit(world, values, account) {
    if (!account) return { error: 'wrong_login' };
    if (!EMAIL.test(values.email ?? '')) return { error: 'bad_email' };
    const owner = findAccount(world, values.email ?? '');
    // The user's own address is allowed, so a change of capital letters alone goes through.
    if (owner && owner !== account) return { error: 'taken_email' };
    changeEmail(world, account, values.email ?? '');
    return { account };
  },
};

/**
 * The old password is named 'current', so that it doesn't collide with the new one in the posted
 * values.
 */
const changePassword: Form = {
  title: 'change_password',
  button: 'save',
  fields: [
    { ...password, name: 'current', label: 'current_password' },
    { ...newPassword, label: 'new_password' },
  ],
  needsSession: true,
  submit(_world, values, account) {
    // The session alone isn't enough here; the current password is asked for again.
    if (!account || !isPasswordOf(account, values.current ?? '')) return { error: 'wrong_password' };
    if ((values.password ?? '').length < 8) return { error: 'short_password' };
    setPassword(account, values.password ?? '');
    return { account };
  },
};

/** The forms by policy, as named in the app's build settings. */
export const forms: Record<string, Form> = {
  B2C_1A_SIGNIN: signIn,
  B2C_1A_SIGNIN_VIPPS: signInWithVipps,
  B2C_1A_SIGNUP: signUp,
  B2C_1A_CHANGE_EMAIL: changeEmailForm,
  B2C_1A_CHANGE_PASSWORD: changePassword,
};
