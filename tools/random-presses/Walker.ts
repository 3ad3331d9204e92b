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
const AWAY = /^(|Lukk|Lukk skuff|Tilbake|Avbryt)$/;
const PAY = /^Betal/;
const NOT_FOR_TRAVELLERS = /^(Utviklerverktøy|Utvecklarverktyg|Developer tools|Orbel .*)$/;
const TURNS = [-600, -1, 0, 45, 3 * 24 * 60, 500 * 24 * 60];
const isRefresher = ({ name }: View) => /Refresh/.test(name);
/** Steps until a lost network is there again. */
const LONGEST_LOSS = 8;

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
    return field ? this.type(field) : this.press(inReach);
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

  private async press(inReach: View[]): Promise<void> {
    const { isWithin, pick } = this.random;
    const buttons = inReach.filter((view) => canPress(view) && !NOT_FOR_TRAVELLERS.test(getName(view)));
    const onward = isWithin(0.6) ? buttons.filter((view) => ONWARD.test(getName(view))) : [];
    const staying = isWithin(0.6) ? buttons.filter((view) => !AWAY.test(getName(view))) : [];
    const button = pick(onward) ?? pick(staying) ?? pick(buttons);
    this.steps.push(button ? `press "${getName(button) || button.props.testID}"` : 'find nothing to press');
    if (!button) return;
    if (PAY.test(getName(button))) {
      const { charges } = getPayments(this.backend.world);
      this.agreedTo[charges.length] = readSums(this.phone);
    }
    await this.phone.touch(button);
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
