let createService: (() => Promise<void>) | undefined;
let started: Promise<void> | undefined;

export function registerPlaybackService(create: () => Promise<void>): void {
  createService = create;
}

/** The audio player asks for its background service when it first plays. One that fails is asked for again. */
export function startPlaybackService(): Promise<void> {
  started ??= createService?.().catch((error) => {
    started = undefined;
    throw error;
  });
  return started ?? Promise.resolve();
}
