/** Whether "Save this card" is chosen beforehand. */
export const IS_NEW_CARD_SAVED = false;
