import { useIsLandscape } from '../../../components/layout/useOrientation';
import { Box } from '../../../design-system/Box';
import { ArrowDownOutline18Icon, ArrowDownOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { TogAIllustration } from '../../../images/TogAIllustration';
import { myTripsScreenTexts as text } from '../myTripsScreenTexts';

export function EmptyList({ isActiveList = false }: { isActiveList?: boolean }) {
  const isLandscape = useIsLandscape();
  const size = isActiveList ? 'md' : 'sm';
  return (
    <Box alignItems="center" marginVertical={8} paddingHorizontal={3} gap={1}>
      {isActiveList ? null : <TogAIllustration width={isLandscape ? '30%' : '70%'} />}
      <Text
        variant={isActiveList ? 'lg' : 'md'}
        fontWeight="bold"
        textAlign="center"
        marginTop={isActiveList ? 0 : 4}
        accessibilityRole="header"
      >
        {text(isActiveList ? 'no_active_tickets' : 'empty_state_title')}
      </Text>
      <Text variant={size} textAlign="center">
        {text('empty_state_text')}
      </Text>
      <Box flexDirection="row" alignItems="center" gap={1}>
        <Text variant={size} flexShrink={1}>
          {text('drag_to_refresh')}
        </Text>
        {isActiveList ? <ArrowDownOutline24Icon /> : <ArrowDownOutline18Icon />}
      </Box>
    </Box>
  );
}
