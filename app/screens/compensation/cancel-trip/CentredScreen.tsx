import type { ReactNode } from 'react';
import { Page } from '../../../components/layout/Page';

/** A screen with little content, centred. It scrolls if large text or landscape leaves too little space. */
export const CentredScreen = ({ children }: { children: ReactNode }) => (
  <Page isTopmost justifyContent="center" padding={4}>
    {children}
  </Page>
);
