import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useInsertionEffect, useState } from 'react';
import { forgetTypedText, noteTypedText } from '../../core/navigation/typedTexts';
import { IsInDialog } from './ArrivingTitle';

/** Gives what a field calls at each change by the traveller: a link then doesn't take the text away without a word. */
export function useNoteTyping(value: string | undefined): () => void {
  const screen = use(NavigationRouteContext)?.key;
  const isInLayer = use(IsInDialog);
  const [field] = useState(() => ({}));
  const isEmpty = !value;
  useEffect(() => {
    if (isEmpty) forgetTypedText(field);
  }, [isEmpty, field]);
  // Other effects also end while a screen waits hidden for its traveller, with all that was typed.
  useInsertionEffect(() => () => forgetTypedText(field), [field]);
  return () => noteTypedText(field, { screen, isInLayer });
}
