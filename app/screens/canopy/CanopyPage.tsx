import type { ReactNode } from 'react';
import { Page } from '../../components/layout/Page';

/** A screen of the programme that scrolls below its header. */
export function CanopyPage({ children }: { children: ReactNode }) {
  return (
    <Page padding={3} gap={3}>
      {children}
    </Page>
  );
}
