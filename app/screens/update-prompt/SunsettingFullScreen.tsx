import { ScrollView } from 'react-native';
import { colors } from '../../components/colors';
import { Column } from '../../components/layout/Column';
import { LightStatusBar } from '../../components/layout/LightStatusBar';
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
  <ScrollView style={{ backgroundColor: colors.darkGreenContrast }} contentContainerStyle={{ flexGrow: 1 }}>
    <LightStatusBar />
    <Column flexGrow={1} alignItems="center" justifyContent="center" gap={4} padding={4}>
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
    </Column>
  </ScrollView>
);
