import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { StaticCard } from '../../../design-system/StaticCard';
import { Text } from '../../../design-system/Text';
import { Login } from './Login';

interface SignInAgainProps {
  /** Why something of the traveller's isn't there. */
  reason: string;
  isScreenTitle?: boolean;
}

/** Stands where something would be that only its traveller can see. */
export const SignInAgain = ({ reason, isScreenTitle = false }: SignInAgainProps) => (
  <StaticCard colorScheme="white" padding={3}>
    <Text
      variant="md"
      fontWeight="bold"
      textAlign="center"
      marginBottom={3}
      accessibilityRole="header"
      accessibilityLiveRegion="polite"
      isScreenTitle={isScreenTitle}
    >
      {reason}
    </Text>
    {/* What was missing comes back by itself; the phone's widgets are told. */}
    <Login isReturning onLoginCompleted={doNothingAndReturnUndefined} />
  </StaticCard>
);
