import type { ReactNode } from 'react';
import { Heading } from '../../design-system/Heading';
import { Stack } from '../../design-system/Stack';

/** A heading above samples of one component. */
export const GallerySection = ({ title, children }: { title: string; children: ReactNode }) => (
  <Stack spacing={2}>
    <Heading variant="md">{title}</Heading>
    {children}
  </Stack>
);
