import { ScrollView } from 'react-native';
import { colors } from '../../components/colors';
import { contentWidth } from '../../components/layout/contentWidth';
import { ScreenView } from '../../components/layout/ScreenView';
import { Button } from '../../design-system/Button';
import { Heading } from '../../design-system/Heading';
import { Text } from '../../design-system/Text';
import { ForestAnimation } from './ForestAnimation';
import { sunsettingTexts as text } from './sunsettingTexts';

/** Has no way out but the store: the backend no longer understands this version. */
export const SunsettingFullScreen = ({
  handleOpenStoreButtonPressed,
}: {
  handleOpenStoreButtonPressed: () => void;
}) => (
  <ScreenView style={{ backgroundColor: colors.darkGreenContrast }}>
    <ScrollView
      contentContainerStyle={[
        contentWidth,
        { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
      ]}
    >
      <ForestAnimation type="fullscreen" />
      <Heading variant="lg" fontWeight="bold" color="white" textAlign="center">
        {text('tavo_must_update_header')}
      </Heading>
      <Text variant="sm" color="white" textAlign="center">
        {text('tavo_must_update_text')}
      </Text>
      <Button variant="primary" size="lg" colorMode="dark" alignSelf="stretch" onPress={handleOpenStoreButtonPressed}>
        {text('update')}
      </Button>
    </ScrollView>
  </ScreenView>
);
