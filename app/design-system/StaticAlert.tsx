import type { ReactNode } from 'react';
import { type AlertProps, BaseAlert } from './BaseAlert';
import { MarkdownText } from './MarkdownText';

/** A body given as text is markdown; any other is drawn as it is. */
export const getAlertBody = (children: ReactNode) =>
  typeof children === 'string' ? <MarkdownText textVariant="sm">{children}</MarkdownText> : children;

export const StaticAlert = ({ children, ...props }: AlertProps) => (
  <BaseAlert {...props}>{getAlertBody(children)}</BaseAlert>
);
