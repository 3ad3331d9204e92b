/** Parameters that each step of the registration passes on to the next. */
export interface NewProfileParams {
  /** Continues the task that needed the sign-in, instead of showing the welcome screen. */
  onRegistrationCompleted?: (() => void) | undefined;
  origin?: 'new-profile';
  firstName?: string;
  userEmail?: string;
}
