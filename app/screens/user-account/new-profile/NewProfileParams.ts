/** One record that travels through the registration; each step hands it on. */
export interface NewProfileParams {
  /** Goes on with the task that asked for the sign-in, in place of the welcome screen. */
  onRegistrationCompleted?: (() => void) | undefined;
  origin?: 'new-profile';
  firstName?: string;
  userEmail?: string;
}
