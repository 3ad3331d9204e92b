import { setTimeout } from 'node:timers/promises';
import { canPress, getName, type Phone } from '../../e2e/phones/phone.ts';
import type { View } from '../../e2e/phones/screen.ts';

const NOT_FOR_TRAVELLERS = /^(Utviklerverktøy|Utvecklarverktyg|Developer tools|Orbel .*)$/;
/** Milliseconds within which anything must have finished or reported a failure. */
const LONGEST_WAIT = 60_000;

/** What a traveller can see and press in the app. */
export class Reach {
  private readonly phone: Phone;

  constructor(phone: Phone) {
    this.phone = phone;
  }

  /** The visible views. An open layer covers everything below. */
  list(): View[] {
    const { layer, views } = this.phone;
    return layer ? this.phone.app.screen.listViews(layer) : views;
  }

  listTouchable(): View[] {
    return this.phone.app.screen.listTouchable();
  }

  listButtons(): View[] {
    return this.listTouchable().filter((view) => canPress(view) && !NOT_FOR_TRAVELLERS.test(getName(view)));
  }

  /** Waits until there is a button. There always has to be one. */
  findButtons(): Promise<View[]> {
    return this.waitFor('something to press', () => this.listButtons().length > 0 && this.listButtons());
  }

  async waitFor<Found>(what: string, look: () => Found | false): Promise<Found> {
    const limit = Date.now() + LONGEST_WAIT;
    while (Date.now() < limit) {
      const found = look();
      if (found) return found;
      await setTimeout(150);
    }
    throw new Error(`Nobody can wait so long for ${what}. There is: ${this.describe()}`);
  }

  describe(): string {
    return this.list()
      .flatMap(({ props: { text } }) => text ?? [])
      .join(' | ');
  }

  /** Waits until the screen no longer changes, so that the same seed finds the same buttons. */
  async settle(): Promise<void> {
    const describe = () => this.list().map(getName).join();
    let last = '';
    for (let looks = 0; looks < 30 && (!last || last !== describe()); looks += 1) {
      last = describe();
      await setTimeout(150);
    }
  }
}
