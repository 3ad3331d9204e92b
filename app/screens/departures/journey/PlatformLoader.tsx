import { SkeletonLoader } from '../../../components/motion/SkeletonLoader';

const ROWS = [56, 104, 152, 200, 248];

/** A placeholder for the stops of a run. */
const PlatformLoader = ({ height = 296 }: { height?: number | undefined }) => (
  <SkeletonLoader.Loader height={height} duration={800}>
    <SkeletonLoader.Line width={150} height={18} y={24} rx={3} />
    {ROWS.map((y) => (
      <SkeletonLoader.Line key={y} height={36} y={y} rx={6} />
    ))}
  </SkeletonLoader.Loader>
);

export const Loader = ({ height }: { height?: number | undefined }) => (
  <>
    <PlatformLoader height={height} />
    <PlatformLoader height={height} />
    <PlatformLoader height={height} />
  </>
);
