import { Box } from './Box';
import { getValidChildren } from './getValidChildren';
import { Stack, type StackProps } from './Stack';

/** A column of cards, each as high as its content. Without it a card fills its container. */
export const CardColumn = ({ children, ...column }: StackProps) => (
  <Stack spacing={2} {...column}>
    {getValidChildren(children).map((card) => (
      <Box key={card.key}>{card}</Box>
    ))}
  </Stack>
);
