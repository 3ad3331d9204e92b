interface Place {
  /** The key of its route; none for what lies over all screens. */
  screen: string | undefined;
  /** A dialog, drawer or sheet, which goes when another screen opens. */
  isInLayer: boolean;
}

/** Where the traveller has typed something that is still there, by its field. */
const typedTexts = new Map<object, Place>();

export const noteTypedText = (field: object, place: Place): void => void typedTexts.set(field, place);
export const forgetTypedText = (field: object): void => void typedTexts.delete(field);

/** For a form that stays open once it is saved. */
export function forgetTypedTextsOf(screen: string): void {
  for (const [field, place] of typedTexts) if (place.screen === screen) typedTexts.delete(field);
}

export const isTypedTextIn = (screen: string): boolean =>
  [...typedTexts.values()].some((place) => place.screen === screen);
export const isTypedTextInLayer = (): boolean => [...typedTexts.values()].some(({ isInLayer }) => isInLayer);
