import { SkeletonLoader } from '../../../components/motion/SkeletonLoader';
import { Box } from '../../../design-system/Box';
import { StaticCard } from '../../../design-system/StaticCard';

const { Loader, MediumText, SmallText } = SkeletonLoader;

export const LoadingFavoriteItemSuggestions = () => (
  <Box flexDirection="row" gap={2} marginHorizontal="-2" overflow="hidden">
    {['first', 'second'].map((card) => (
      <Box key={card} width={160} height={100}>
        <StaticCard colorScheme="white" padding={2} height={100}>
          <Loader height={76} duration={1200}>
            <MediumText width="80%" y={4} />
            <MediumText width="50%" y={30} />
            <SmallText width="60%" y={60} />
          </Loader>
        </StaticCard>
      </Box>
    ))}
  </Box>
);
