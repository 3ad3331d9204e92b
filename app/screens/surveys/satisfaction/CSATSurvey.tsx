import { useEffect, useState } from 'react';
import { CloseInCorner } from '../../../components/buttons/CloseInCorner';
import { useOneAtATime } from '../../../core/lifecycle/useOneAtATime';
import { useLoginState } from '../../../core/session/loginState';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { StaticCard } from '../../../design-system/StaticCard';
import { Text } from '../../../design-system/Text';
import { getHasClosedCSAT, setHasClosedCSAT } from './closedCSAT';
import { csatTexts as text } from './csatTexts';
import { postCSATData } from './postCSATData';
import { StarButton } from './StarButton';

const STARS = [1, 2, 3, 4, 5];

/** Everybody, or a fixed fraction of travellers determined by their ids. */
export const belongsToCSATGroup = (userId: string | undefined, groups: number): boolean =>
  groups <= 1 || Number(userId) % groups === 0;

/** Asks once a year how satisfied the traveller is. */
export function CSATSurvey() {
  const [loginState] = useLoginState();
  const isOn = useFeatureFlag('show-csat-on-home-screen');
  const groups = useFeatureFlag('csat-user-groups');
  const [isClosed, setIsClosed] = useState(true);
  useEffect(() => {
    getHasClosedCSAT().then(setIsClosed);
  }, []);
  if (!isOn || isClosed || !belongsToCSATGroup(loginState.userProfile?.userId, groups)) return null;
  const hide = () => {
    setIsClosed(true);
    setHasClosedCSAT(true);
  };
  return (
    <StaticCard colorScheme="white" padding={3}>
      <CloseInCorner accessibilityLabel={text('hide')} onPress={hide} />
      <Stars loginState={loginState} />
    </StaticCard>
  );
}

function Stars({ loginState }: { loginState: Parameters<typeof postCSATData>[0]['loginState'] }) {
  const [stars, setStars] = useState(0);
  const [isLoading, setIsLoading] = useState(false);
  const [outcome, setOutcome] = useState<'sent' | 'failed'>();
  const { run } = useOneAtATime();
  const submit = async () => {
    const isSent = await postCSATData({ setIsLoading, starRating: stars, loginState, questionText: text('how_happy') });
    setIsLoading(false);
    setOutcome(isSent ? 'sent' : 'failed');
    if (isSent) setHasClosedCSAT(true);
  };
  if (outcome === 'sent') {
    return (
      <Text variant="sm" fontWeight="bold" accessibilityLiveRegion="polite" paddingRight={5}>
        {text('thank_you')}
      </Text>
    );
  }
  return (
    <Box gap={3} alignItems="flex-start">
      <Text variant="sm" fontWeight="bold" paddingRight={5}>
        {text('how_happy')}
      </Text>
      <Box flexDirection="row" flexWrap="wrap">
        {STARS.map((value) => (
          <StarButton
            key={value}
            value={value}
            isSelected={value <= stars}
            emptyFill="transparent"
            onPress={() => setStars(value)}
          />
        ))}
      </Box>
      {outcome === 'failed' ? <StaticAlert variant="error">{text('not_sent')}</StaticAlert> : null}
      <Button variant="primary" size="sm" isDisabled={stars === 0} isLoading={isLoading} onPress={() => run(submit)}>
        {text('submit')}
      </Button>
    </Box>
  );
}
