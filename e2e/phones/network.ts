import { setTimeout } from 'node:timers/promises';
import type { Failure } from '../../backend/failures.ts';
import type { Backend } from '../../backend/startBackend.ts';
import { BACKEND, SIGN_IN } from './builtApp.ts';
import type { Outside } from './expoModules.ts';

/** Requests that change nothing for the traveller, or that the app sends by itself. */
const NO_CHANGE = /\/itinerary\/api\/|\/(log|activity|feature-toggles\/lookup|validationdata|verify|token|offer)$/;

/** The connection between a phone and its backend, with its faults. */
export class Network {
  isThere = true;
  /** Loses the answer to the next change, after the backend has made it. */
  losesNextAnswer = false;
  /** Fails the next change in this way. */
  nextFailure: Omit<Failure, 'path' | 'method' | 'times'> | undefined;
  /** Number of unanswered requests. */
  private underWay = 0;
  private readonly backend: Backend;

  constructor(backend: Backend) {
    this.backend = backend;
  }

  /** Signs a user in on the identity provider's page and returns the link back to the app. */
  async browse(url: string, owner: string): Promise<string | undefined> {
    if (!url.includes(SIGN_IN)) return undefined;
    const body = new URLSearchParams({ email: `${owner}@example.com`, password: `${owner}1234` });
    const { headers } = await fetch(this.find(url), { method: 'POST', body, redirect: 'manual' });
    return headers.get('location') ?? undefined;
  }

  readonly fetch: Outside['fetch'] = async (url, init) => {
    if (!this.isThere) throw new Error('Unable to resolve host');
    const { method = 'GET' } = init;
    const isChange = method !== 'GET' && !NO_CHANGE.test(url);
    if (isChange && this.nextFailure) {
      this.backend.fail({ ...this.nextFailure, path: new URL(url).pathname, method, times: 1 });
      this.nextFailure = undefined;
    }
    this.underWay += 1;
    const answer = await fetch(this.find(url), init).finally(() => {
      this.underWay -= 1;
    });
    if (!isChange || !this.losesNextAnswer) return answer;
    this.losesNextAnswer = false;
    const asked = this.backend.world.requests.findLast(({ path }) => url.endsWith(path));
    if (asked) delete asked.refusedAt; // the app never receives this refusal
    throw new Error('Connection reset');
  };

  async awaitAnswers(): Promise<void> {
    while (this.underWay > 0) await setTimeout(50);
  }

  /** Replaces the address in the app's build by that of the test's backend. */
  private find(url: string): string {
    return url.replace(BACKEND, this.backend.address);
  }
}
