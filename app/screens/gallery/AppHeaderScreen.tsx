import { NavigationContext } from '@react-navigation/native';
import { AppHeader, AppHeaderTitle } from '../../design-system/AppHeader';
import { GallerySection } from './GallerySection';
import { OrbelScreenContainer } from './OrbelScreenContainer';

const noAction = () => {};
const buttons = { onGoBack: noAction, onClose: noAction };

export const AppHeaderScreen = () => (
  <OrbelScreenContainer>
    {/* Without this, the sample headers would act as this screen's own. */}
    <NavigationContext.Provider value={undefined}>
      <GallerySection title="Simple">
        <AppHeader {...buttons} />
      </GallerySection>
      <GallerySection title="With its divider line">
        <AppHeader {...buttons} colorScheme="light" showDividerLine />
      </GallerySection>
      <GallerySection title="Title sm">
        <AppHeader {...buttons}>
          <AppHeaderTitle variant="sm" heading="Choose seats" />
        </AppHeader>
      </GallerySection>
      <GallerySection title="Title lg">
        <AppHeader {...buttons}>
          <AppHeaderTitle variant="lg" heading="Choose seats" />
        </AppHeader>
      </GallerySection>
      <GallerySection title="Title dual">
        <AppHeader {...buttons}>
          <AppHeaderTitle variant="dual" heading="Choose seats" subHeading="Oslo S – Bergen" />
        </AppHeader>
      </GallerySection>
      {(['dark', 'light'] as const).map((colorScheme) => (
        <GallerySection key={colorScheme} title={`Colour scheme ${colorScheme}`}>
          <AppHeader {...buttons} colorScheme={colorScheme}>
            <AppHeaderTitle variant="lg" heading="Choose seats" colorScheme={colorScheme} />
          </AppHeader>
        </GallerySection>
      ))}
    </NavigationContext.Provider>
  </OrbelScreenContainer>
);
