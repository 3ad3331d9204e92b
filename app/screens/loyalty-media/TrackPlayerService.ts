/** The player's background service; it registers no remote controls until there is something to play. */
export async function TrackPlayerService(): Promise<void> {}
