import type { ReactNode } from 'react';
import { Button } from '../../design-system/Button';
import { WarningOutline24Icon } from '../../design-system/icons';
import { Stack } from '../../design-system/Stack';
import { GallerySection } from './GallerySection';
import { OrbelScreenContainer } from './OrbelScreenContainer';

const VARIANTS = ['primary', 'secondary', 'tertiary', 'ghost', 'floating'] as const;
const SIZES = ['lg', 'md', 'sm', 'xs'] as const;
const icon = <WarningOutline24Icon />;

const Row = ({ children }: { children: ReactNode }) => (
  <Stack flexDirection="row" flexWrap="wrap" alignItems="center" spacing={2}>
    {children}
  </Stack>
);

export const ButtonScreen = () => (
  <OrbelScreenContainer>
    <GallerySection title="Variants">
      <Row>
        {VARIANTS.map((variant) => (
          <Button key={variant} variant={variant}>
            {variant}
          </Button>
        ))}
      </Row>
    </GallerySection>
    <GallerySection title="Sizes">
      <Row>
        {SIZES.map((size) => (
          <Button key={size} variant="primary" size={size}>
            {`Size ${size}`}
          </Button>
        ))}
      </Row>
    </GallerySection>
    <GallerySection title="Icons">
      <Row>
        <Button variant="secondary" leftIcon={icon}>
          Left
        </Button>
        <Button variant="secondary" rightIcon={icon}>
          Right
        </Button>
        <Button variant="secondary" leftIcon={icon} rightIcon={icon}>
          Both
        </Button>
      </Row>
    </GallerySection>
    <GallerySection title="Loading">
      <Row>
        {VARIANTS.map((variant) => (
          <Button key={variant} variant={variant} isLoading>
            {variant}
          </Button>
        ))}
      </Row>
    </GallerySection>
    <GallerySection title="Disabled">
      <Row>
        {VARIANTS.map((variant) => (
          <Button key={variant} variant={variant} isDisabled>
            {variant}
          </Button>
        ))}
      </Row>
    </GallerySection>
  </OrbelScreenContainer>
);
