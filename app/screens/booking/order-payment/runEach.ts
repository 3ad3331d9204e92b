import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';

/** Runs tasks that nobody waits for: one that fails is logged and keeps none of the others from running. */
export function runEach(tasks: Record<string, () => void>): void {
  for (const [task, run] of Object.entries(tasks)) {
    try {
      run();
    } catch (error) {
      remoteLogger.error(LogSource.PAYMENT, 'Task after a payment failed', { task, error: String(error) });
    }
  }
}
