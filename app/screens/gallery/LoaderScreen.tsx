/*
 * Shows the content, inline, progress and spinner loaders with fixed values and no state. The
 * light spinner sits in a dark teal box so that it stands out from its background.
 */
import { Box } from '../../design-system/Box';
import { ContentLoader } from '../../design-system/ContentLoader';
import { ColorInlineLoader } from '../../design-system/InlineLoaders';
import { ProgressLoader } from '../../design-system/ProgressLoader';
import { ColorSpinner, DarkSpinner, LightSpinner } from '../../design-system/Spinners';
import { GallerySection } from './GallerySection';
import { OrbelScreenContainer } from './OrbelScreenContainer';

/**
 * Passed to the progress loader as one array. The last text names the same 80 percent as the
 * loader's value, so change both together.
 */
const LABELS = ['Please wait.', 'Almost there.', 'Current progress is 80%.'];

export const LoaderScreen = () => (
  <OrbelScreenContainer>
    <GallerySection title="Content">
      <ContentLoader />
    </GallerySection>
    <GallerySection title="Inline">
      <ColorInlineLoader height={40} />
    </GallerySection>
    <GallerySection title="Progress">
      <ProgressLoader value={80} label={LABELS} />
    </GallerySection>
    <GallerySection title="Spinners">
      <ColorSpinner height={40} />
      <DarkSpinner height={40} />
      <Box backgroundColor="darkTeal" padding={2} borderRadius="sm">
        <LightSpinner height={40} />
      </Box>
    </GallerySection>
  </OrbelScreenContainer>
);
