/*
 * Shows line tags for each transport variant, then with deviation levels, with a destination text
 * and as info tags. One list of lines feeds both the first and the last section, so a line added
 * there appears in both. The deviation section is a grid: one row for each size, one tag for each
 * level, which gives 3 × 4 = 12 tags.
 */
import { InfoTag } from '../../design-system/InfoTag';
import { Stack } from '../../design-system/Stack';
import { type DeviationLevel, TravelTag } from '../../design-system/TravelTag';
import type { LineTagVariant } from '../../design-system/variantStyling';
import { GallerySection } from './GallerySection';
import { OrbelScreenContainer } from './OrbelScreenContainer';

/**
 * The variant is the React key in both sections that map this list, so it may occur only once.
 * Titles may repeat, as '5' does for subway and walk.
 */
const LINES: readonly { variant: LineTagVariant; title: string }[] = [
  { variant: 'local-train', title: 'L1' },
  { variant: 'region-train', title: 'R14' },
  { variant: 'region-express-train', title: 'RE10' },
  { variant: 'long-distance-train', title: 'F6' },
  { variant: 'airport-express-train', title: 'FLY1' },
  { variant: 'tavo-bus', title: 'TB15' },
  { variant: 'local-bus', title: '37' },
  { variant: 'ferry', title: 'B1' },
  { variant: 'subway', title: '5' },
  { variant: 'tram', title: '12' },
  { variant: 'alt-transport', title: 'BUSS' },
  { variant: 'walk', title: '5' },
];
const LEVELS: readonly DeviationLevel[] = ['critical', 'major', 'minor', 'info'];
/**
 * The info tags cycle through these by index: 0 gives 'sm', 1 'md', 2 'lg' and 3 'sm' again, so
 * the twelve lines show each size four times. The remainder stays within 0 to 2, so the 'sm'
 * fallback there is not reached.
 */
const SIZES = ['sm', 'md', 'lg'] as const;

export const LineTagScreen = () => (
  <OrbelScreenContainer>
    <GallerySection title="Travel tags">
      <Stack flexDirection="row" flexWrap="wrap" alignItems="center" spacing={2}>
        {LINES.map((line) => (
          <TravelTag key={line.variant} size="sm" {...line} />
        ))}
      </Stack>
    </GallerySection>
    <GallerySection title="Deviations">
      {SIZES.map((size) => (
        <Stack key={size} flexDirection="row" flexWrap="wrap" spacing={3}>
          {LEVELS.map((level) => (
            <TravelTag key={level} variant="local-train" size={size} title="L1" deviationLevel={level} />
          ))}
        </Stack>
      ))}
    </GallerySection>
    <GallerySection title="With a destination">
      {SIZES.map((size) => (
        <Stack key={size} flexDirection="row">
          <TravelTag variant="region-train" size={size} title="R14">
            Asker–Oslo S–Kongsvinger
          </TravelTag>
        </Stack>
      ))}
    </GallerySection>
    <GallerySection title="Info tags">
      {LINES.map(({ variant, title }, index) => (
        <InfoTag key={variant} variant={variant} size={SIZES[index % SIZES.length] ?? 'sm'} title={title}>
          Sentrum
        </InfoTag>
      ))}
    </GallerySection>
  </OrbelScreenContainer>
);
