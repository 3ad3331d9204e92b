import { cloneElement, createContext, type ReactElement, type ReactNode, useContext } from 'react';
import type { TextProps } from 'react-native';
import { getNodeText } from '../getNodeText';
import { useFocusOnOpen } from './useFocusOnOpen';

/**
 * Whether a component is in a dialog. There its title doesn't rename the screen or take the focus: the phone moves the
 * screen reader itself.
 */
export const IsInDialog = createContext(false);

interface FocusedScreenTitleProps {
  words: ReactNode;
  /** Leaves the screen reader where it is. */
  keepsFocus: boolean | undefined;
  children: ReactElement<TextProps>;
}

/** Uses a title as the screen's name and moves the screen reader to it. */
export const FocusedScreenTitle = (props: FocusedScreenTitleProps) =>
  useContext(IsInDialog) ? props.children : <TitleOfScreen {...props} />;

function TitleOfScreen({ words, keepsFocus, children }: FocusedScreenTitleProps) {
  const title = useFocusOnOpen(getNodeText(words).replace(/\s+/g, ' '), keepsFocus);
  return cloneElement(children, { ref: title } as object);
}
