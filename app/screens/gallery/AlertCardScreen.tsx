import { AlertCard } from '../../design-system/AlertCard';
import { GallerySection } from './GallerySection';
import { OrbelScreenContainer } from './OrbelScreenContainer';

const CARDS = [
  { variant: 'info', title: 'Information' },
  { variant: 'warning', title: 'Delays' },
  { variant: 'error', title: 'Cancelled' },
  { variant: 'alt-transport', title: 'Bus replaces train' },
  { variant: 'success', title: 'Back on schedule' },
] as const;

const notice = 'Work on the line between Drammen and Asker until Sunday evening.';

export const AlertCardScreen = () => (
  <OrbelScreenContainer>
    <GallerySection title="Detailed">
      {CARDS.map(({ variant, title }, index) => (
        <AlertCard
          key={variant}
          variant={variant}
          title={title}
          rightLabel={`${index + 1} of 5`}
          accessibilityLabel={`${title} ${index + 1} of 5 ${notice}`}
        >
          {notice}
        </AlertCard>
      ))}
    </GallerySection>
    <GallerySection title="Compact">
      {CARDS.map(({ variant, title }) => (
        <AlertCard key={variant} variant={variant} title={title} accessibilityLabel={title} />
      ))}
    </GallerySection>
  </OrbelScreenContainer>
);
