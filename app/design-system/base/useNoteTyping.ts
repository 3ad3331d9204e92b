import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useInsertionEffect, useState } from 'react';
import { forgetTypedText, noteTypedText } from '../../core/navigation/typedTexts';
import { IsInDialog } from './FocusedScreenTitle';

/** Returns a function for a field to call whenever the traveller types. Links then ask before they discard the text. */
export function useNoteTyping(value: string | undefined): () => void {
  const screen = use(NavigationRouteContext)?.key;
  const isInLayer = use(IsInDialog);
  const [field] = useState(() => ({}));
  const isEmpty = !value;
  useEffect(() => {
    if (isEmpty) forgetTypedText(field);
  }, [isEmpty, field]);
  // An insertion effect, since other effects are also cleaned up when a screen is only hidden, and the text then still
  // exists.
  useInsertionEffect(() => () => forgetTypedText(field), [field]);
  return () => noteTypedText(field, { screen, isInLayer });
}
