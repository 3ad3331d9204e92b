import type { ReactNode } from 'react';
import { Page } from '../../components/layout/Page';
import { Stack } from '../../design-system/Stack';

/** The frame of every gallery screen. */
export const OrbelScreenContainer = ({ children }: { children: ReactNode }) => (
  <Page tabIndex={0}>
    <Stack spacing={4} paddingHorizontal={3} paddingVertical={4}>
      {children}
    </Stack>
  </Page>
);
