import { findAccountById } from '../../backend/identity/accounts.ts';
import { getPayments } from '../../backend/orders/payments.ts';
import type { Backend } from '../../backend/startBackend.ts';
import { getName, type Phone } from '../../e2e/phones/phone.ts';
import { isField, type View } from '../../e2e/phones/screen.ts';
import { isWheel, turnWheel } from '../../e2e/phones/turnWheel.ts';
import type { Random } from './createRandom.ts';
import { readSums } from './findFaults.ts';
import { getNextOwner, listActions, type PossibleActions } from './listActions.ts';
import { listWaysToPay } from './listWaysToPay.ts';

import { Reach } from './Reach.ts';

/** Start and destination in Norway and in Sweden: a long journey, and a short one with season tickets. */
export const JOURNEYS = {
  norway: { far: ['Oslo S', 'Bergen stasjon'], near: ['Oslo S', 'Hamar'] },
  sweden: { far: ['Stockholm C', 'Göteborg C'], near: ['Stockholm C', 'Uppsala C'] },
} as const;
const PLACES = [...new Set(Object.values(JOURNEYS).flatMap(({ far, near }) => [...far, ...near]))];
/**
 * Texts that each traveller types. They differ, because `expectNothingOfOthers` looks for one traveller's data on
 * another's screen.
 */
const TYPED: Record<string, string[]> = {
  kari: [...PLACES, 'kari@example.com', '91234567', '0', 'Å', 'x'.repeat(300)],
  sven: [...PLACES, 'sven@example.com', '92345678', '1', 'Ö', 'y'.repeat(300)],
};
/** Buttons that lead through a purchase, whose end random presses hardly ever reach. */
const ONWARD = new RegExp(
  `^(Fortsett|Til betaling|Betal|Bekreft|Bestill|Nå$|Fra .* Reisetid|Sone |Velg tilbud|Endre betalingsmåte|Vipps|${PLACES.join('|')})`,
);
const AWAY = /^(|Lukk|Lukk skuff|(Gå t|T)ilbake|Avbryt|Stäng|(Gå t|T)illbaka|Close|(Go b|B)ack|Cancel)$/;
const HOME = /^(Søk og kjøp|Sök och köp|Search and buy)$/;
const PAY = /^Betal/;
const MENU = /^(Meny|Menu)$/;
const PROFILE = /^(Min profil|My profile)$/;
const SIGN_OUT = /^(Logg ut|Logga ut|Log out)$/;
const SIGN_IN = /^(Logg inn|Logga in|Log in)$/;
const TURNS = [-600, -1, 0, 45, 3 * 24 * 60, 500 * 24 * 60];
const isRefresher = ({ name }: View) => /Refresh/.test(name);
/** Shown while the app waits for the traveller to finish in the other app. */
const ELSEWHERE = /^(Fullfør|Slutför|Complete) .* Vipps$/;
const isLoading = ({ props }: View) =>
  props.accessibilityRole === 'progressbar' ||
  (props.accessibilityState as { busy?: boolean } | undefined)?.busy === true;
/** Maximum number of steps without a network. */
const LONGEST_LOSS = 8;
/** Presses within which the home screen must be reached from anywhere. */
const WAY_HOME = 40;

/** Presses, types and pays at random, and does other things that travellers do meanwhile. */
export class Walker {
  /** All steps so far, in words. */
  readonly steps: string[] = [];
  /** The amounts on the screen when each payment was started. */
  readonly agreedTo: number[][] = [];
  private networkReturns = 0;
  private readonly phone: Phone;
  private readonly backend: Backend;
  private readonly random: Random;
  private readonly reach: Reach;
  private readonly isAndroid: boolean;

  constructor(phone: Phone, backend: Backend, random: Random, isAndroid: boolean) {
    this.phone = phone;
    this.backend = backend;
    this.random = random;
    this.reach = new Reach(phone);
    this.isAndroid = isAndroid;
  }

  async step(): Promise<void> {
    const { phone, random, steps } = this;
    await this.reach.settle();
    if (phone.isOffline && steps.length > this.networkReturns) {
      this.note('find the network again');
      phone.isOffline = false;
    }
    const waysToPay = listWaysToPay(phone);
    const isPaying = Object.keys(waysToPay).length > 0;
    if (random.isWithin(0.12))
      return this.doOneOf({ ...this.listActions(), ...(isPaying ? {} : this.listActionsInApp()) });
    if (isPaying) return this.doOneOf(waysToPay);
    const inReach = this.reach.listTouchable();
    const wheel = random.isWithin(0.3) && inReach.find(isWheel);
    if (wheel) return this.turn(wheel);
    const list = random.isWithin(0.05) && inReach.find(isRefresher);
    if (list) return this.refresh(list);
    const field = random.isWithin(0.15) && random.pick(inReach.filter(isField));
    return field ? this.type(field) : this.press();
  }

  /** Checks that the traveller isn't stuck: nothing loads for ever, and the app's buttons lead home. */
  async goHome(goal = HOME): Promise<void> {
    const { phone, random } = this;
    this.note('find the network again and go home');
    phone.isOffline = false;
    phone.network.losesNextAnswer = false;
    phone.network.nextFailure = undefined;
    const visits = new Map<string, number>();
    for (let presses = 0; presses < WAY_HOME; presses += 1) {
      await this.reach.settle();
      const waysToPay = listWaysToPay(phone);
      if (Object.keys(waysToPay).length > 0) {
        await this.doOneOf(waysToPay);
        continue;
      }
      await this.reach.waitFor('it to end loading', () => {
        const inReach = this.reach.list();
        return !inReach.some(isLoading) || inReach.some((view) => ELSEWHERE.test(getName(view)));
      });
      const buttons = await this.reach.findButtons();
      if (!phone.layer && buttons.some((view) => goal.test(getName(view)))) return;
      const place = this.reach.describe();
      const visit = visits.get(place) ?? 0;
      visits.set(place, visit + 1);
      // "Back" in a question whether to leave would lead in a circle, so each visit to a screen tries the next button.
      const waysAway = buttons.filter((view) => AWAY.test(getName(view))).toReversed();
      const button = (visit < 3 && waysAway[visit % waysAway.length]) || random.pick(buttons);
      if (button) await this.touch(button);
    }
    throw new Error(`There is no way home from: ${this.reach.describe()}`);
  }

  /** The signed-in user, by the first part of their email address. */
  private get traveller(): string | undefined {
    return findAccountById(this.backend.world, this.phone.memory.userId ?? undefined)?.email.split('@')[0];
  }

  private note(step: string): void {
    this.steps.push(`${this.traveller ?? 'nobody'}: ${step}`);
  }

  private listActions(): PossibleActions {
    const { phone, random, steps, backend } = this;
    return {
      ...listActions(phone, backend.world, random),
      'lose the network for some steps': () => {
        phone.isOffline = true;
        this.networkReturns = steps.length + LONGEST_LOSS * random.number();
      },
    };
  }

  /** Actions that aren't possible while something covers the app. */
  private listActionsInApp(): PossibleActions {
    const { phone, isAndroid } = this;
    const next = getNextOwner(phone);
    return {
      [`sign out by the menu and hand the phone to ${next}`]: () => this.handOn(next),
      ...(isAndroid && {
        'press the back button': () => phone.goBack(),
        'have the screen built anew': () => phone.rebuildScreen(),
      }),
    };
  }

  private async handOn(next: string): Promise<void> {
    const { reach, phone } = this;
    const find = (name: RegExp) => reach.listButtons().findLast((view) => name.test(getName(view)));
    const press = async (name: RegExp) => phone.touch(await reach.waitFor(String(name), () => find(name) ?? false));
    await this.goHome(MENU);
    await press(MENU);
    if (this.traveller) {
      await press(PROFILE);
      await press(SIGN_OUT);
    }
    phone.owner = next;
    while (this.traveller !== next) {
      const button = await reach.waitFor('a way to sign in', () => this.traveller === next || find(SIGN_IN) || false);
      if (button !== true) await phone.touch(button);
    }
  }

  private async doOneOf(actions: PossibleActions): Promise<void> {
    const name = this.random.pick(Object.keys(actions)) ?? '';
    this.note(name);
    await actions[name]?.();
  }

  private type(field: View): void {
    const text = this.random.pick(TYPED[this.traveller ?? this.phone.owner] ?? []) ?? '';
    const isEntered = this.random.isWithin(0.2);
    this.note(`type "${text}" into "${getName(field)}"${isEntered ? ' and press Enter' : ''}`);
    this.phone.write(field, text);
    if (isEntered) this.phone.app.screen.send(field, 'topSubmitEditing', { text });
  }

  private turn(wheel: View): void {
    const minutes = this.random.pick(TURNS) ?? 0;
    this.note(`turn the wheel by ${minutes} minutes`);
    turnWheel(this.phone, wheel, minutes);
  }

  private refresh(list: View): void {
    this.note('pull the list down');
    this.phone.app.screen.send(list, 'topRefresh');
  }

  private async press(): Promise<void> {
    const { isWithin, pick } = this.random;
    const buttons = await this.reach.findButtons();
    const signIn = !this.traveller && isWithin(0.4) ? buttons.filter((view) => SIGN_IN.test(getName(view))) : [];
    const onward = isWithin(0.6) ? buttons.filter((view) => ONWARD.test(getName(view))) : [];
    const staying = isWithin(0.6) ? buttons.filter((view) => !AWAY.test(getName(view))) : [];
    const button = pick(signIn) ?? pick(onward) ?? pick(staying) ?? pick(buttons);
    if (button) await this.touch(button);
  }

  private async touch(button: View): Promise<void> {
    this.note(`press "${getName(button) || button.props.testID}"`);
    if (PAY.test(getName(button))) {
      const { charges } = getPayments(this.backend.world);
      this.agreedTo[charges.length] = readSums(this.phone);
    }
    await this.phone.touch(button);
  }
}
