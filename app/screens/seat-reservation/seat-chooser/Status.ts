/** The state of the seat chooser. */
export const Status = {
  seatChooserVisible: 'seatChooserVisible',
  isReservingSeat: 'isReservingSeat',
  seatReservedSuccessfully: 'seatReservedSuccessfully',
  reservingSeatFailed: 'reservingSeatFailed',
  /** The seat may still get reserved. */
  reservingSeatUnclear: 'reservingSeatUnclear',
  showingSeatChooserFailed: 'showingSeatChooserFailed',
} as const;

export type Status = (typeof Status)[keyof typeof Status];
