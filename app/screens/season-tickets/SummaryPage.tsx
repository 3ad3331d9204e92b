import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { contentWidth } from '../../components/layout/contentWidth';
import { Box } from '../../design-system/Box';
import { SafeAreaBox } from '../../design-system/SafeAreaBox';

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
  <Box flex={1} backgroundColor={isForm ? 'white' : 'cloudy'} style={{ pointerEvents: isBusy ? 'none' : 'auto' }}>
    <ScrollView style={{ flex: 1 }} keyboardShouldPersistTaps="handled">
      <SafeAreaBox safeEdges={['left', 'right']} style={contentWidth}>
        <Box padding={3} gap={3}>
          {children}
        </Box>
      </SafeAreaBox>
    </ScrollView>
    {footer}
  </Box>
);
