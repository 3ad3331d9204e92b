import { FadeIn } from '../../../components/motion/FadeIn';
import { CompensationAndDiscountStackRoute as Route } from '../../../core/navigation/routes/CompensationAndDiscountStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { Text } from '../../../design-system/Text';
import { Conditions } from './Conditions';
import { ProblemFrame } from './ProblemFrame';

const text = createTextWithBundle({
  page_title: {
    no: 'Forsinkelse eller innstilling',
    sv: 'Försening eller inställd avgång',
    en: 'Delay or cancellation',
  },
  compensation_text: {
    no: 'Hvis Tavo-toget ditt var forsinket eller innstilt, kan du ha krav på å få dekket utgifter i forbindelse med reisen. Dette gjelder ikke hvis det ble varslet om forsinkelsen før du kjøpte billetten.',
    sv: 'Om ditt Tavo-tåg var försenat eller inställt kan du ha rätt att få ersättning för utgifter i samband med resan. Det gäller inte om förseningen var känd innan du köpte biljetten.',
    en: 'If your Tavo train was delayed or cancelled, you may be entitled to a refund for any expenses related to the journey. This does not apply if the delay was notified before you bought your ticket.',
  },
});

export function DelayOrCancellationScreen() {
  const navigation = useNavigation();
  return (
    <ProblemFrame title={text('page_title')} onStart={() => navigation.navigate(Route.DID_YOU_ARRIVE_SCREEN)}>
      <FadeIn delay={200}>
        <Text variant="md" textAlign="center" marginBottom={3}>
          {text('compensation_text')}
        </Text>
        <Conditions />
      </FadeIn>
    </ProblemFrame>
  );
}
