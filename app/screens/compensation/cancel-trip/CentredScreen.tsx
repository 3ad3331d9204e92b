import type { ReactNode } from 'react';
import { Page } from '../../../components/layout/Page';

/** For a screen with little on it. With large letters or a phone held sideways that can still be more than fits. */
export const CentredScreen = ({ children }: { children: ReactNode }) => (
  <Page isTopmost justifyContent="center" padding={4}>
    {children}
  </Page>
);
