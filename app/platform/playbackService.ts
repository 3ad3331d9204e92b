let createService: (() => Promise<void>) | undefined;
let started: Promise<void> | undefined;

export function registerPlaybackService(create: () => Promise<void>): void {
  createService = create;
}

/** Called when the audio player first plays. If starting the service fails, the next call tries again. */
export function startPlaybackService(): Promise<void> {
  started ??= createService?.().catch((error) => {
    started = undefined;
    throw error;
  });
  return started ?? Promise.resolve();
}
