import type { ReactNode } from 'react';
import { type AlertProps, BaseAlert } from './BaseAlert';
import { MarkdownText } from './MarkdownText';

/** Renders text as Markdown, and other content unchanged. */
export const getAlertBody = (children: ReactNode) =>
  typeof children === 'string' ? <MarkdownText textVariant="sm">{children}</MarkdownText> : children;

export const StaticAlert = ({ children, ...props }: AlertProps) => (
  <BaseAlert {...props}>{getAlertBody(children)}</BaseAlert>
);
