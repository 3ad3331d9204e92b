/** What stays on a phone when the app ends. */
export interface Memory {
  texts: Map<string, string>;
  secrets: Map<string, { service: string; username: string; password: string }>;
  /** Whom the phone's host knows as signed in. */
  userId: string | null;
  /** Which phone it is. */
  id: string;
}
