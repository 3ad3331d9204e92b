import { findAccountById } from '../../backend/identity/accounts.ts';
import { getPayments } from '../../backend/orders/payments.ts';
import type { Backend } from '../../backend/startBackend.ts';
import { getName, type Phone } from '../../e2e/phones/phone.ts';
import { isField, type View } from '../../e2e/phones/screen.ts';
import { isWheel, turnWheel } from '../../e2e/phones/turnWheel.ts';
import type { Random } from './createRandom.ts';
import { readSums } from './findFaults.ts';
import { type Deeds, getNextOwner, listDeeds } from './listDeeds.ts';
import { listWaysToPay } from './listWaysToPay.ts';

import { Reach } from './Reach.ts';

/** From and to, in Norway and in Sweden: one far away, and one for which there are tickets that are worth having. */
export const JOURNEYS = {
  norway: { far: ['Oslo S', 'Bergen stasjon'], near: ['Oslo S', 'Hamar'] },
  sweden: { far: ['Stockholm C', 'Göteborg C'], near: ['Stockholm C', 'Uppsala C'] },
} as const;
const PLACES = [...new Set(Object.values(JOURNEYS).flatMap(({ far, near }) => [...far, ...near]))];
/** Nobody types what is somebody else's. */
const TYPED: Record<string, string[]> = {
  kari: [...PLACES, 'kari@example.com', '91234567', '0', 'Å', 'x'.repeat(300)],
  sven: [...PLACES, 'sven@example.com', '92345678', '1', 'Ö', 'y'.repeat(300)],
};
/** Leads on to the end of a purchase, which other presses hardly ever reach. */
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
/** The app waits for what the traveller does there. */
const ELSEWHERE = /^(Fullfør|Slutför|Complete) .* Vipps$/;
const isLoading = ({ props }: View) =>
  props.accessibilityRole === 'progressbar' ||
  (props.accessibilityState as { busy?: boolean } | undefined)?.busy === true;
/** Steps until a lost network is there again. */
const LONGEST_LOSS = 8;
/** Presses that lead home from anywhere. */
const WAY_HOME = 40;

/** Somebody who presses, types and pays at random, and does meanwhile what travellers do. */
export class Walker {
  /** What was done, in words. */
  readonly steps: string[] = [];
  /** For each time that money was taken, the sums that stood on the screen when that began. */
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
    if (random.isWithin(0.12)) return this.doOneOf({ ...this.listDeeds(), ...(isPaying ? {} : this.listDeedsInApp()) });
    if (isPaying) return this.doOneOf(waysToPay);
    const inReach = this.reach.listTouchable();
    const wheel = random.isWithin(0.3) && inReach.find(isWheel);
    if (wheel) return this.turn(wheel);
    const list = random.isWithin(0.05) && inReach.find(isRefresher);
    if (list) return this.refresh(list);
    const field = random.isWithin(0.15) && random.pick(inReach.filter(isField));
    return field ? this.type(field) : this.press();
  }

  /** Whether the traveller gets on from where they are: nothing loads for ever, and the app's own buttons lead home. */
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
      // A question whether to leave has its own way back, and leads in a circle. So each visit tries the next button.
      const waysAway = buttons.filter((view) => AWAY.test(getName(view))).toReversed();
      const button = (visit < 3 && waysAway[visit % waysAway.length]) || random.pick(buttons);
      if (button) await this.touch(button);
    }
    throw new Error(`There is no way home from: ${this.reach.describe()}`);
  }

  /** Who is signed in, by the beginning of their address. */
  private get traveller(): string | undefined {
    return findAccountById(this.backend.world, this.phone.memory.userId ?? undefined)?.email.split('@')[0];
  }

  private note(step: string): void {
    this.steps.push(`${this.traveller ?? 'nobody'}: ${step}`);
  }

  private listDeeds(): Deeds {
    const { phone, random, steps, backend } = this;
    return {
      ...listDeeds(phone, backend.world, random),
      'lose the network for some steps': () => {
        phone.isOffline = true;
        this.networkReturns = steps.length + LONGEST_LOSS * random.number();
      },
    };
  }

  /** What nobody does while something lies over the app. */
  private listDeedsInApp(): Deeds {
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

  private async doOneOf(deeds: Deeds): Promise<void> {
    const name = this.random.pick(Object.keys(deeds)) ?? '';
    this.note(name);
    await deeds[name]?.();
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
