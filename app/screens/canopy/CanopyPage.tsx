import type { ReactNode } from 'react';
import { Page } from '../../components/layout/Page';

/** The frame of a loyalty screen: its content scrolls below the header. */
export function CanopyPage({ children }: { children: ReactNode }) {
  return (
    <Page padding={3} gap={3}>
      {children}
    </Page>
  );
}
