import type { ReactNode } from 'react';
import { Page } from '../../components/layout/Page';
import { Box } from '../../design-system/Box';

interface SummaryPageProps {
  children: ReactNode;
  footer: ReactNode;
  /** True while an order is being made from this page. Nothing can be changed then. */
  isBusy?: boolean;
  /** Whether the content is a form instead of cards. */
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
