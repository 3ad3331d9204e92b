/** Where the seat chooser stands. */
export const Status = {
  seatChooserVisible: 'seatChooserVisible',
  isReservingSeat: 'isReservingSeat',
  seatReservedSuccessfully: 'seatReservedSuccessfully',
  reservingSeatFailed: 'reservingSeatFailed',
  /** It may still be reserved. */
  reservingSeatUnclear: 'reservingSeatUnclear',
  showingSeatChooserFailed: 'showingSeatChooserFailed',
} as const;

export type Status = (typeof Status)[keyof typeof Status];
