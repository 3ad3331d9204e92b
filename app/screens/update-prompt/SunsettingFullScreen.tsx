import { colors } from '../../components/colors';
import { LightStatusBar } from '../../components/layout/LightStatusBar';
import { Page } from '../../components/layout/Page';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { Heading } from '../../design-system/Heading';
import { Text } from '../../design-system/Text';
import { ForestAnimation } from './ForestAnimation';
import { sunsettingTexts as text } from './sunsettingTexts';

/** Can't be closed, because the backend no longer supports this version. */
export const SunsettingFullScreen = ({
  handleOpenStoreButtonPressed,
}: {
  handleOpenStoreButtonPressed: () => void;
}) => (
  <Box flex={1} style={{ backgroundColor: colors.darkGreenContrast }}>
    <LightStatusBar />
    <Page isTopmost backgroundColor="transparent" alignItems="center" justifyContent="center" gap={4} padding={4}>
      <ForestAnimation type="fullscreen" />
      <Heading variant="lg" fontWeight="bold" color="white" textAlign="center">
        {text('tavo_must_update_header')}
      </Heading>
      <Text variant="sm" color="white" textAlign="center">
        {text('tavo_must_update_text')}
      </Text>
      <Button
        variant="primary"
        size="lg"
        colorMode="dark"
        style={{ alignSelf: 'stretch' }}
        onPress={handleOpenStoreButtonPressed}
      >
        {text('update')}
      </Button>
    </Page>
  </Box>
);
