import { LongTextField } from '../../../components/fields/LongTextField';
import { CompensationAndDiscountStackRoute as Route } from '../../../core/navigation/routes/CompensationAndDiscountStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ClaimFrame, StepHead } from '../ClaimFrame';
import { useChangeClaim, useClaim } from '../claimRecord';
import { describeTexts as text } from './journeyTexts';

export function DescribeScreen() {
  const navigation = useNavigation();
  const description = useClaim()?.description;
  const change = useChangeClaim();
  return (
    <ClaimFrame
      button={{
        isDisabled: !description,
        onPress: () => navigation.navigate(Route.CONTACT_INFO_SCREEN, {}),
        children: text(description ? 'proceed' : 'fill_out'),
      }}
    >
      <StepHead step={4} heading={text('page_title')} explanation={text('explanation')} />
      <LongTextField
        endsWithReturn
        height={180}
        value={description}
        onChange={(changed) => change({ description: changed })}
        placeholder={text('write_here')}
        label={text('page_title')}
      />
    </ClaimFrame>
  );
}
