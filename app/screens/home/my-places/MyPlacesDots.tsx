import { Box } from '../../../design-system/Box';

interface MyPlacesDotsProps {
  activeIndex: number;
  dotCount: number;
}

export const MyPlacesDots = ({ activeIndex, dotCount }: MyPlacesDotsProps) => (
  <Box flexDirection="row" justifyContent="center" aria-hidden>
    {Array.from({ length: dotCount }, (_, index) => (
      <Box
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place in the row
        key={index}
        width={6}
        height={6}
        borderRadius="xs"
        marginHorizontal={0.5}
        backgroundColor={index === activeIndex ? 'darkGrey' : 'silver'}
      />
    ))}
  </Box>
);
