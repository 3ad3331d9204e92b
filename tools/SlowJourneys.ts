import type { Reporter, TestCase } from '@playwright/test/reporter';

/** Prints the name of each test that runs longer than a minute, so that a run that is killed has said where it was. */
export default class SlowJourneys implements Reporter {
  private readonly timers = new Map<TestCase, NodeJS.Timeout>();

  onTestBegin(journey: TestCase): void {
    const { file, line } = journey.location;
    const name = () => console.log(`  …  after a minute still at ${file}:${line} › ${journey.title}`);
    this.timers.set(journey, setTimeout(name, 60_000));
  }

  onTestEnd(journey: TestCase): void {
    clearTimeout(this.timers.get(journey));
  }
}
