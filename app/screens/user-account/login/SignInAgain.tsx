import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { StaticCard } from '../../../design-system/StaticCard';
import { Text } from '../../../design-system/Text';
import { Login } from './Login';

interface SignInAgainProps {
  /** Explains why personal content is missing. */
  reason: string;
  isScreenTitle?: boolean;
}

/** Shown in place of content that needs a sign-in. */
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
    {/* The content reloads by itself, but `Login` needs a callback to update the phone's widgets. */}
    <Login isReturning onLoginCompleted={doNothingAndReturnUndefined} />
  </StaticCard>
);
