import { setTimeout } from 'node:timers/promises';
import { getPayments } from '../../backend/orders/payments.ts';
import type { Backend } from '../../backend/startBackend.ts';
import { canPress, getName, type Phone } from '../../e2e/phones/phone.ts';
import { isField, listShown, type View } from '../../e2e/phones/screen.ts';
import { isWheel, turnWheel } from '../../e2e/phones/turnWheel.ts';
import type { Random } from './createRandom.ts';
import { readSums } from './findFaults.ts';
import { type Deeds, listWaysToPay } from './listWaysToPay.ts';

/** From and to, in Norway and in Sweden. */
export const JOURNEYS = { norway: ['Oslo S', 'Bergen stasjon'], sweden: ['Stockholm C', 'Göteborg C'] } as const;
const PLACES = Object.values(JOURNEYS).flat();
const TYPED = [...PLACES, 'kari@example.com', '91234567', '0', 'Å', 'x'.repeat(300)];
/** Leads on to the end of a purchase, which other presses hardly ever reach. */
const ONWARD = new RegExp(
  `^(Fortsett|Til betaling|Betal|Bekreft|Bestill|Nå$|Fra .* Reisetid|Sone |Velg tilbud|Endre betalingsmåte|Vipps|${PLACES.join('|')})`,
);
const AWAY = /^(|Lukk|Lukk skuff|Tilbake|Avbryt|Stäng|Tillbaka|Close|Back|Cancel)$/;
const HOME = /^(Søk og kjøp|Sök och köp|Search and buy)$/;
const PAY = /^Betal/;
const NOT_FOR_TRAVELLERS = /^(Utviklerverktøy|Utvecklarverktyg|Developer tools|Orbel .*)$/;
const TURNS = [-600, -1, 0, 45, 3 * 24 * 60, 500 * 24 * 60];
const isRefresher = ({ name }: View) => /Refresh/.test(name);
/** The app waits for what the traveller does there. */
const ELSEWHERE = /^(Fullfør|Slutför|Complete) .* Vipps$/;
const isLoading = ({ props }: View) =>
  props.accessibilityRole === 'progressbar' ||
  (props.accessibilityState as { busy?: boolean } | undefined)?.busy === true;
/** Steps until a lost network is there again. */
const LONGEST_LOSS = 8;
/** Milliseconds after which whatever takes time has ended, or has said that it didn't. */
const LONGEST_WAIT = 60_000;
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
  /** What they also do while something lies over the app. */
  private readonly anywhere: Deeds;
  private readonly inApp: Deeds;

  constructor(phone: Phone, backend: Backend, random: Random, isAndroid: boolean) {
    const { isWithin, number } = random;
    this.phone = phone;
    this.backend = backend;
    this.random = random;
    this.anywhere = {
      'go to another app and come back': () => phone.comeBack(),
      'lose the network for some steps': () => {
        phone.isOffline = true;
        this.networkReturns = this.steps.length + LONGEST_LOSS * number();
      },
      'lose the next answer': () => {
        phone.losesNextAnswer = true;
      },
      'turn the phone and change its letters': () => phone.reshape(isWithin(0.5), isWithin(0.5) ? 2 : 1),
      'end the app and start it again': () => phone.restart(),
    };
    this.inApp = isAndroid
      ? { 'press the back button': () => phone.goBack(), 'have the screen built anew': () => phone.rebuildScreen() }
      : {};
  }

  async step(): Promise<void> {
    const { phone, random, steps } = this;
    await this.settle();
    if (phone.isOffline && steps.length > this.networkReturns) {
      steps.push('find the network again');
      phone.isOffline = false;
    }
    const waysToPay = listWaysToPay(phone);
    const isPaying = Object.keys(waysToPay).length > 0;
    if (random.isWithin(0.1)) return this.doOneOf({ ...this.anywhere, ...(isPaying ? {} : this.inApp) });
    if (isPaying) return this.doOneOf(waysToPay);
    const inReach = this.listInReach();
    const wheel = random.isWithin(0.3) && inReach.find(isWheel);
    if (wheel) return this.turn(wheel);
    const list = random.isWithin(0.05) && inReach.find(isRefresher);
    if (list) return this.refresh(list);
    const field = random.isWithin(0.15) && random.pick(inReach.filter(isField));
    return field ? this.type(field) : this.press();
  }

  /** Whether the traveller gets on from where they are: nothing loads for ever, and the app's own buttons lead home. */
  async goHome(): Promise<void> {
    const { phone, random, steps } = this;
    steps.push('find the network again and go home');
    phone.isOffline = false;
    phone.losesNextAnswer = false;
    const visits = new Map<string, number>();
    for (let presses = 0; presses < WAY_HOME; presses += 1) {
      await this.settle();
      const waysToPay = listWaysToPay(phone);
      if (Object.keys(waysToPay).length > 0) {
        await this.doOneOf(waysToPay);
        continue;
      }
      await this.waitFor('it to end loading', () => {
        const inReach = this.listInReach();
        return !inReach.some(isLoading) || inReach.some((view) => ELSEWHERE.test(getName(view)));
      });
      const buttons = await this.findButtons();
      if (!phone.layer && buttons.some((view) => HOME.test(getName(view)))) return;
      const place = this.describe();
      const visit = visits.get(place) ?? 0;
      visits.set(place, visit + 1);
      // A question whether to leave has its own way back, and leads in a circle.
      const away = visit < 3 && buttons.findLast((view) => AWAY.test(getName(view)));
      const button = away || random.pick(buttons);
      if (button) await this.touch(button);
    }
    throw new Error(`There is no way home from: ${this.describe()}`);
  }

  private async doOneOf(deeds: Deeds): Promise<void> {
    const name = this.random.pick(Object.keys(deeds)) ?? '';
    this.steps.push(name);
    await deeds[name]?.();
  }

  private type(field: View): void {
    const text = this.random.pick(TYPED) ?? '';
    const isEntered = this.random.isWithin(0.2);
    this.steps.push(`type "${text}" into "${getName(field)}"${isEntered ? ' and press Enter' : ''}`);
    this.phone.write(field, text);
    if (isEntered) this.phone.app.screen.send(field, 'topSubmitEditing', { text });
  }

  private turn(wheel: View): void {
    const minutes = this.random.pick(TURNS) ?? 0;
    this.steps.push(`turn the wheel by ${minutes} minutes`);
    turnWheel(this.phone, wheel, minutes);
  }

  private refresh(list: View): void {
    this.steps.push('pull the list down');
    this.phone.app.screen.send(list, 'topRefresh');
  }

  private async press(): Promise<void> {
    const { isWithin, pick } = this.random;
    const buttons = await this.findButtons();
    const onward = isWithin(0.6) ? buttons.filter((view) => ONWARD.test(getName(view))) : [];
    const staying = isWithin(0.6) ? buttons.filter((view) => !AWAY.test(getName(view))) : [];
    const button = pick(onward) ?? pick(staying) ?? pick(buttons);
    if (button) await this.touch(button);
  }

  private async touch(button: View): Promise<void> {
    this.steps.push(`press "${getName(button) || button.props.testID}"`);
    if (PAY.test(getName(button))) {
      const { charges } = getPayments(this.backend.world);
      this.agreedTo[charges.length] = readSums(this.phone);
    }
    await this.phone.touch(button);
  }

  /** There is always something to press, if only after a while. */
  private findButtons(): Promise<View[]> {
    const find = () => this.listInReach().filter((view) => canPress(view) && !NOT_FOR_TRAVELLERS.test(getName(view)));
    return this.waitFor('something to press', () => find().length > 0 && find());
  }

  private async waitFor<Found>(what: string, look: () => Found | false): Promise<Found> {
    const limit = Date.now() + LONGEST_WAIT;
    while (Date.now() < limit) {
      const found = look();
      if (found) return found;
      await setTimeout(150);
    }
    throw new Error(`Nobody can wait so long for ${what}. There is: ${this.describe()}`);
  }

  private describe(): string {
    return this.listInReach()
      .flatMap(({ props: { text } }) => text ?? [])
      .join(' | ');
  }

  /** What a finger reaches: an open layer lies over all that came before it. */
  private listInReach(): View[] {
    const { layer, views } = this.phone;
    return layer ? listShown(layer) : views;
  }

  /** Waits until nothing new comes on the screen, so that the same seed finds the same buttons. */
  private async settle(): Promise<void> {
    const describe = () => this.listInReach().map(getName).join();
    let last = '';
    for (let looks = 0; looks < 30 && (!last || last !== describe()); looks += 1) {
      last = describe();
      await setTimeout(150);
    }
  }
}
