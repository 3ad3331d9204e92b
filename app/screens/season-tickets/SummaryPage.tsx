import type { ReactNode } from 'react';
import { Page } from '../../components/layout/Page';
import { Box } from '../../design-system/Box';

interface SummaryPageProps {
  children: ReactNode;
  footer: ReactNode;
  /** An order is being made of what the page shows: nothing on it changes meanwhile. */
  isBusy?: boolean;
  /** Its content is a form, and no cards. */
  isForm?: boolean;
}

/** A step between the search and the payment. */
export const SummaryPage = ({ children, footer, isBusy = false, isForm = false }: SummaryPageProps) => (
  <Box flex={1} style={{ pointerEvents: isBusy ? 'none' : 'auto' }}>
    <Page backgroundColor={isForm ? 'white' : 'cloudy'} padding={3} gap={3} bar={footer} isBusy={isBusy}>
      {children}
    </Page>
  </Box>
);
