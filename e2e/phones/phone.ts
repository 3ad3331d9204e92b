import { randomUUID } from 'node:crypto';
import { setTimeout } from 'node:timers/promises';
import type { Backend } from '../../backend/startBackend.ts';
import { recordSnapshot } from '../screenSnapshots.ts';
import { storedAfterOnboarding } from '../skipOnboarding.ts';
import { answerPage } from './answerPage.ts';
import type { Memory } from './memory.ts';
import { Network } from './network.ts';
import { describeWindow } from './reactNativeModules.ts';
import { findLayer, isField, readText, type View } from './screen.ts';
import { readSpecs, type Specs, type System } from './specs.ts';
import { type App, type Start, startApp } from './startApp.ts';

/** Milliseconds to wait for anything, as the machine may be busy. */
const PATIENCE = 60_000;
/** Milliseconds between two presses. Faster ones would count as a double tap. */
const MOMENT = 400;
const PUT_OFF = /^(Ikke nå|Kanskje senere)$/;

/** React's message for a failed request that a component throws, as it isn't an `Error`. */
const FAILED_REQUEST = 'Unspecified error';

/** A phone whose owner knows the app, with the actions of that owner. */
export class Phone {
  /** Milliseconds that the phone's clock is ahead. Applies from the next start, or by `setClock`. */
  clockLead = 0;
  /** The owner, by the first part of their email address. */
  owner = 'kari';
  /** Faults of the app, including calls that its native side rejects. */
  readonly faults = new Set<string>();
  readonly memory: Memory = {
    texts: new Map(),
    files: new Map(),
    folders: new Set(),
    secrets: new Map(),
    userId: null,
    id: randomUUID(),
    lock: undefined,
    permissions: { position: 'blocked', notifications: 'denied' },
  };
  private readonly system: System;
  private readonly specs: Specs;
  private readonly backend: Backend;
  readonly network: Network;
  /** The running app and its surroundings. */
  app: App;
  private changes = 0;

  constructor(system: System, backend: Backend, stored: Record<string, string> = storedAfterOnboarding, start?: Start) {
    this.memory.texts = new Map(Object.entries(stored));
    this.system = system;
    this.specs = readSpecs(system);
    this.backend = backend;
    this.network = new Network(backend);
    this.app = this.start(start);
  }

  get isOffline(): boolean {
    return !this.network.isThere;
  }

  set isOffline(isOffline: boolean) {
    this.network.isThere = !isOffline;
    this.app.tellNetwork(!isOffline);
  }

  /** Sets the clock: correct, or ahead by the given milliseconds. */
  setClock(lead = 0): void {
    this.clockLead = lead;
    this.app.setClock(this.tellTime());
  }

  restart(start?: Start): void {
    this.stop();
    this.app = this.start(start);
  }

  stop(): void {
    this.recordScreen();
    this.app.stop();
  }

  /** Destroys and rebuilds the screen, as Android does after some changes of its settings. */
  rebuildScreen(): void {
    this.app.rebuildScreen();
  }

  /** Locks the phone. Returns a function that unlocks it. */
  lock(): () => void {
    const { promise, resolve } = Promise.withResolvers<void>();
    this.memory.lock = promise;
    return () => {
      this.memory.lock = undefined;
      resolve();
    };
  }

  /** Changes the orientation and the text size. */
  async reshape(isOnItsSide: boolean, fontScale: number): Promise<void> {
    const window = describeWindow(this.system, isOnItsSide, fontScale);
    this.app.notify('RCTDeviceEventEmitter', 'emit', 'didUpdateDimensions', window);
    await setTimeout(MOMENT);
  }

  /** All visible views, from bottom to top. */
  get views(): View[] {
    return this.app.screen.listViews();
  }

  async see(text: string | RegExp): Promise<void> {
    await this.find(text, (view) => isNamed(view, text));
  }

  async seeNoMore(text: string): Promise<void> {
    await this.waitFor(() => !this.views.some((view) => isNamed(view, text)), `${text} to go`);
  }

  /** Waits until the app moves the screen reader to the element. */
  async hear(name: string | RegExp): Promise<void> {
    const isRead = () => {
      const place = this.app.screen.getRead();
      return place && isNamed(place, name);
    };
    await this.waitFor(isRead, `the screen reader at ${name}`);
  }

  async press(name: string | RegExp): Promise<void> {
    await this.touch(await this.findInReach(name, canPress));
  }

  async touch(button: View): Promise<void> {
    this.recordScreen(getName(button));
    this.app.screen.touch(button);
    await setTimeout(MOMENT);
  }

  async type(name: string | RegExp, text: string): Promise<void> {
    this.write(await this.findInReach(name, isField), text);
    await setTimeout(MOMENT);
  }

  write(field: View, text: string): void {
    this.changes += 1;
    this.app.screen.touch(field);
    this.app.screen.send(field, 'topChange', { text, eventCount: this.changes });
  }

  /** Puts the app in the background and brings it back, the given milliseconds later for phone and backend. */
  async comeBack(later = 0): Promise<void> {
    this.app.setCovered('another app', true);
    await setTimeout(MOMENT); // the app only reacts now
    if (later) await this.network.awaitAnswers(); // no answer takes hours
    const { world } = this.backend;
    const { now } = world;
    if (later) world.now = () => new Date(now().getTime() + later);
    this.setClock(this.clockLead);
    this.app.otherApps.comeBack();
    await setTimeout(MOMENT);
  }

  get layer(): View | undefined {
    return findLayer(this.views);
  }

  /** Presses Android's back button, which only the topmost window gets. */
  async goBack(): Promise<void> {
    const { layer } = this;
    if (layer) this.app.screen.send(layer, 'topRequestClose');
    else this.app.notify('RCTDeviceEventEmitter', 'emit', 'hardwareBackPress');
    await setTimeout(MOMENT);
  }

  /** Answers on the bank's page within the app. */
  async answerBank(answer: 'approve' | 'cancel' = 'approve'): Promise<void> {
    const page = await this.find('the bank’s page', ({ name }) => name === 'RNCWebView');
    const { newSource, messagingModuleName } = page.props as {
      newSource: { uri: string };
      messagingModuleName: string;
    };
    await answerPage(newSource.uri, answer);
    const nativeEvent = { data: answer === 'approve' ? 'OK' : 'Cancel', url: newSource.uri };
    if (this.system === 'ios') this.app.screen.send(page, 'topMessage', nativeEvent);
    else this.app.notify('RNCWebViewMessagingModule', 'onMessage', { nativeEvent, messagingModuleName });
  }

  private recordScreen(press = ''): void {
    const { userId, id: phone } = this.memory;
    const texts = this.views.map((view) =>
      view.name === 'RCTText' ? readText(view) : isField(view) && view.props.text,
    );
    const buttons = this.views.filter(canPress).map(getName);
    recordSnapshot(this.backend, { press, text: texts.filter(Boolean).join('\n'), buttons, userId, phone });
  }

  private tellTime(): Date {
    return new Date(this.backend.world.now().getTime() + this.clockLead);
  }

  private start(start: Start = {}): App {
    return startApp({
      system: this.system,
      specs: this.specs,
      memory: this.memory,
      now: this.tellTime(),
      start,
      onFault: (fault) => {
        if (!this.isOffline || !fault.includes(FAILED_REQUEST)) this.faults.add(fault);
      },
      outside: {
        isConnected: () => this.network.isThere,
        fetch: this.network.fetch,
        browse: (url) => this.network.browse(url, this.owner),
      },
    });
  }

  /** Finds the topmost matching view. */
  private find(what: string | RegExp, fits: (view: View) => boolean): Promise<View> {
    return this.waitFor(() => this.views.findLast(fits), String(what));
  }

  /** Finds a view that can be pressed. First dismisses popups that opened by themselves. */
  private async findInReach(name: string | RegExp, fits: (view: View) => boolean): Promise<View> {
    const find = (wanted: string | RegExp, isRight = canPress) =>
      this.app.screen.listTouchable().findLast((view) => isRight(view) && isNamed(view, wanted));
    const found = await this.waitFor(() => find(name, fits) ?? find(PUT_OFF), String(name));
    if (fits(found) && isNamed(found, name)) return found;
    await this.touch(found);
    return this.findInReach(name, fits);
  }

  /** Fails at once if the app has a new fault. */
  private async waitFor<Found>(look: () => Found | undefined | false, what: string): Promise<Found> {
    const limit = Date.now() + PATIENCE;
    const { size } = this.faults;
    while (Date.now() < limit && this.faults.size === size) {
      const found = look();
      if (found) return found;
      await setTimeout(50);
    }
    const texts = this.views.flatMap(({ props: { text } }) => text ?? []);
    const fault = [...this.faults][size];
    const reason = fault ? `${fault}\nThat ended the wait` : 'Waited in vain';
    throw new Error(`${reason} for ${what}. There is: ${texts.join(' | ')}`);
  }
}

/** The view's label or text, with normal spaces and without soft hyphens. */
export const getName = (view: View) =>
  String(view.props.accessibilityLabel ?? readText(view))
    .replace(/[\u00AD\u200B]/g, '')
    .replace(/\s+/g, ' ');

const isNamed = (view: View, name: string | RegExp) =>
  name instanceof RegExp ? name.test(getName(view)) : getName(view) === name;

export function canPress({ props }: View): boolean {
  const { disabled, busy } = (props.accessibilityState ?? {}) as { disabled?: boolean; busy?: boolean };
  return Boolean(props.onClick) && !disabled && !busy;
}
