import { cloneElement, createContext, type ReactElement, type ReactNode, useContext } from 'react';
import type { TextProps } from 'react-native';
import { getNodeText } from '../getNodeText';
import { useFocusOnArrival } from './useFocusOnArrival';

/** Whether this is part of a dialog: the phone leads the screen reader there, and the screen below keeps its name. */
export const IsInDialog = createContext(false);

interface ArrivingTitleProps {
  words: ReactNode;
  children: ReactElement<TextProps>;
}

/** Names the screen after its title and leads the screen reader there. */
export const ArrivingTitle = (props: ArrivingTitleProps) =>
  useContext(IsInDialog) ? props.children : <TitleOfScreen {...props} />;

const TitleOfScreen = ({ words, children }: ArrivingTitleProps) =>
  cloneElement(children, { ref: useFocusOnArrival(getNodeText(words).replace(/\s+/g, ' ')) } as object);
