import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { contentWidth } from '../../components/layout/contentWidth';
import { Stack } from '../../design-system/Stack';

/** The frame of every gallery screen. */
export const OrbelScreenContainer = ({ children }: { children: ReactNode }) => (
  <ScrollView keyboardShouldPersistTaps="handled" tabIndex={0} contentContainerStyle={contentWidth}>
    <Stack spacing={4} paddingHorizontal={3} paddingVertical={4}>
      {children}
    </Stack>
  </ScrollView>
);
