import { Box } from './Box';
import { getValidChildren } from './getValidChildren';
import { Stack, type StackProps } from './Stack';

/** Cards below each other, each as high as its texts: on its own, a card fills what it stands in. */
export const CardColumn = ({ children, ...column }: StackProps) => (
  <Stack spacing={2} {...column}>
    {getValidChildren(children).map((card) => (
      <Box key={card.key}>{card}</Box>
    ))}
  </Stack>
);
