import type { Reporter, TestCase } from '@playwright/test/reporter';

/** Names each journey that is still under way after a minute: a run that is ended from outside has then said where it stood. */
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
