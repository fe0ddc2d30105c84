import { LoggerService } from './LoggerService';

/** Runs a step that may fail alone: its failure is logged, and goes no further. */
export async function attempt(scope: string, step: () => unknown): Promise<void> {
  try {
    await step();
  } catch (error) {
    LoggerService.error(error, { scope });
  }
}
