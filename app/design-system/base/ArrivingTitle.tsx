import { cloneElement, createContext, type ReactElement, type ReactNode, useContext } from 'react';
import type { TextProps } from 'react-native';
import { getNodeText } from '../getNodeText';
import { useFocusOnArrival } from './useFocusOnArrival';

/** Whether this is part of a dialog: the phone leads the screen reader there, and the screen below keeps its name. */
export const IsInDialog = createContext(false);

interface ArrivingTitleProps {
  words: ReactNode;
  /** The screen reader stays where it is. */
  keepsFocus: boolean | undefined;
  children: ReactElement<TextProps>;
}

/** Names the screen after its title and leads the screen reader there. */
export const ArrivingTitle = (props: ArrivingTitleProps) =>
  useContext(IsInDialog) ? props.children : <TitleOfScreen {...props} />;

function TitleOfScreen({ words, keepsFocus, children }: ArrivingTitleProps) {
  const title = useFocusOnArrival(getNodeText(words).replace(/\s+/g, ' '), keepsFocus);
  return cloneElement(children, { ref: title } as object);
}
