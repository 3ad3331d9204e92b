/** Where the seat chooser stands. */
export const Status = {
  seatChooserVisible: 'seatChooserVisible',
  isReservingSeat: 'isReservingSeat',
  seatReservedSuccessfully: 'seatReservedSuccessfully',
  reservingSeatFailed: 'reservingSeatFailed',
  showingSeatChooserFailed: 'showingSeatChooserFailed',
} as const;

export type Status = (typeof Status)[keyof typeof Status];
