import { useSetAtom } from 'jotai';
import { useEndOnSignOut } from '../../components/dialogs/useEndOnSignOut';
import { CompensationAndDiscountStackRoute as Route } from '../../core/navigation/routes/CompensationAndDiscountStackRoute';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useRouteParams } from '../../core/navigation/useRouteParams';
import { CardColumn } from '../../design-system/CardColumn';
import { Heading } from '../../design-system/Heading';
import { ArrowRightOutline18Icon } from '../../design-system/icons';
import { PressableCard } from '../../design-system/PressableCard';
import { Text } from '../../design-system/Text';
import type { Trip } from '../../travel/trips/trip';
import { ClaimFrame } from './ClaimFrame';
import { type ApplicationType, compensationAndDiscountDataAtom, useContactInfoFromProfile } from './claimRecord';
import { claimTexts } from './claimTexts';

const problems = [
  ['delay_or_cancellation', 'DELAY_OR_CANCELLATION', Route.DELAY_CANCELLATION_SCREEN],
  ['conditions_during_journey', 'TRAVEL_CONDITIONS', Route.TRAVEL_CONDITIONS_SCREEN],
  ['payment_issues', 'PAYMENT_PROBLEMS', Route.PAYMENT_PROBLEMS_SCREEN],
  ['other_problem', 'OTHER', Route.OTHER_SCREEN],
] as const;

/** Choosing a problem starts a new claim and clears the old answers. */
export function WhatProblemScreen() {
  const navigation = useNavigation();
  const { trip } = useRouteParams<{ trip: Trip }>();
  const contactInfo = useContactInfoFromProfile();
  const setClaim = useSetAtom(compensationAndDiscountDataAtom);
  useEndOnSignOut(() => claimTexts('log_in_again'));
  const begin = (applicationType: ApplicationType, route: Route) => {
    if (!trip || !navigation.isFocused()) return;
    setClaim({ trip, contactInfo, applicationType });
    navigation.navigate(route);
  };
  return (
    <ClaimFrame title={claimTexts('claims_and_compensation')}>
      <Heading variant="xl-display" fontWeight="bold" textAlign="center" marginVertical={4}>
        {claimTexts('what_problem')}
      </Heading>
      <CardColumn>
        {problems.map(([key, applicationType, route]) => (
          <PressableCard
            key={key}
            variant="floating"
            flexDirection="row"
            alignItems="center"
            justifyContent="space-between"
            onPress={() => begin(applicationType, route)}
          >
            <Text variant="md" flexShrink={1} marginRight={2}>
              {claimTexts(key)}
            </Text>
            <ArrowRightOutline18Icon />
          </PressableCard>
        ))}
      </CardColumn>
    </ClaimFrame>
  );
}
