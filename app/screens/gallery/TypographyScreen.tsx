/*
 * Shows each text variant twice, first in the regular weight and then in bold, with the variant's
 * name as sample text.
 */
import { Text } from '../../design-system/Text';
import { GallerySection } from './GallerySection';
import { OrbelScreenContainer } from './OrbelScreenContainer';

/**
 * Both sections map this list, so a variant added here appears in each.
 */
const VARIANTS = ['xs', 'sm', 'md', 'lg', 'xl-sans', 'xl-display', '2xl'] as const;

export const TypographyScreen = () => (
  <OrbelScreenContainer>
    <GallerySection title="Regular">
      {VARIANTS.map((variant) => (
        <Text key={variant} variant={variant}>{`Text ${variant}`}</Text>
      ))}
    </GallerySection>
    <GallerySection title="Bold">
      {VARIANTS.map((variant) => (
        <Text key={variant} variant={variant} fontWeight="bold">{`Text ${variant} bold`}</Text>
      ))}
    </GallerySection>
  </OrbelScreenContainer>
);
