import type { ReactNode } from 'react';
import { Badge, type BadgeColorScheme } from '../../design-system/Badge';
import { ErrorOutline18Icon, InformationOutline18Icon } from '../../design-system/icons';
import { Stack } from '../../design-system/Stack';
import { GallerySection } from './GallerySection';
import { OrbelScreenContainer } from './OrbelScreenContainer';

const COLOR_SCHEMES: readonly BadgeColorScheme[] = [
  'white',
  'grey',
  'light-blue',
  'dark-blue',
  'orange',
  'light-green',
  'dark-green',
  'red',
  'light-yellow',
  'yellow',
];
const VARIANTS = ['solid', 'outline'] as const;

const Row = ({ children }: { children: ReactNode }) => (
  <Stack flexDirection="row" flexWrap="wrap" spacing={1}>
    {children}
  </Stack>
);

export const BadgeScreen = () => (
  <OrbelScreenContainer>
    {VARIANTS.map((variant) => (
      <GallerySection key={variant} title={variant === 'solid' ? 'Solid' : 'Outline'}>
        <Row>
          {COLOR_SCHEMES.map((colorScheme) => (
            <Badge key={colorScheme} variant={variant} colorScheme={colorScheme}>
              1 t 12 min
            </Badge>
          ))}
        </Row>
      </GallerySection>
    ))}
    <GallerySection title="With an icon">
      <Row>
        {VARIANTS.map((variant) => (
          <Badge key={variant} variant={variant} colorScheme="white" icon={<InformationOutline18Icon />}>
            Information
          </Badge>
        ))}
        {VARIANTS.map((variant) => (
          <Badge key={variant} variant={variant} colorScheme="red" icon={<ErrorOutline18Icon />}>
            Error
          </Badge>
        ))}
      </Row>
    </GallerySection>
    <GallerySection title="Sizes">
      <Row>
        <Badge colorScheme="light-green">Small (24)</Badge>
        <Badge colorScheme="light-green" size="md">
          Medium (30)
        </Badge>
      </Row>
    </GallerySection>
    <GallerySection title="Colour schemes">
      <Row>
        {COLOR_SCHEMES.map((colorScheme) => (
          <Badge key={colorScheme} colorScheme={colorScheme}>
            {colorScheme}
          </Badge>
        ))}
      </Row>
    </GallerySection>
  </OrbelScreenContainer>
);
