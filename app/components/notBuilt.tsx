import type { ScreenToCome } from '../core/navigation/screensToCome';
import { Box } from '../design-system/Box';
import { Text } from '../design-system/Text';

/** Stands in for a screen that is still to come. Nothing leads here: `isToCome` keeps the doors shut. */
export function notBuilt(name: ScreenToCome) {
  // biome-ignore lint/correctness/noComponentHookFactories: called once a screen, when its module loads
  function NotBuilt() {
    return (
      <Box flex={1} alignItems="center" justifyContent="center" padding={4} backgroundColor="white">
        <Text variant="md" textAlign="center">{`${name} is not built yet`}</Text>
      </Box>
    );
  }
  NotBuilt.displayName = name;
  return NotBuilt;
}
