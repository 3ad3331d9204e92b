import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';

/** The children that are elements, in their order. */
export const getValidChildren = (children: ReactNode): ReactElement[] =>
  Children.toArray(children).filter((child) => isValidElement(child));
