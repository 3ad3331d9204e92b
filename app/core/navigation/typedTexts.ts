interface Place {
  /** The route key of the field's screen; undefined for fields above all screens. */
  screen: string | undefined;
  /** The field is in a dialog, drawer or sheet, which closes when another screen opens. */
  isInLayer: boolean;
}

/** Fields that currently hold typed text, and where they are. */
const typedTexts = new Map<object, Place>();

export const noteTypedText = (field: object, place: Place): void => void typedTexts.set(field, place);
export const forgetTypedText = (field: object): void => void typedTexts.delete(field);

/** For forms that stay open after saving. */
export function forgetTypedTextsOf(screen: string): void {
  for (const [field, place] of typedTexts) if (place.screen === screen) typedTexts.delete(field);
}

export const isTypedTextIn = (screen: string): boolean =>
  [...typedTexts.values()].some((place) => place.screen === screen);
export const isTypedTextInLayer = (): boolean => [...typedTexts.values()].some(({ isInLayer }) => isInLayer);
