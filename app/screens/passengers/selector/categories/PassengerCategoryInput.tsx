import { CommonCategoryType, DiscountPassengerCategoryType } from '../../../../travel/passengers/PassengerCategory';
import { AgeInput, type AgeInputProps } from './AgeInput';
import { SeniorCitizenInput } from './SeniorCitizenInput';

type PassengerCategoryInputProps = Pick<
  AgeInputProps,
  'canShowError' | 'onUpdatePassenger' | 'passenger' | 'hideHeadline'
>;

/** Asks for the details that the passenger's category needs. */
export function PassengerCategoryInput({ hideHeadline, ...props }: PassengerCategoryInputProps) {
  switch (props.passenger.categories[0]?.type) {
    case CommonCategoryType.Child:
    case DiscountPassengerCategoryType.Student:
      return <AgeInput {...props} hideHeadline={hideHeadline} />;
    case DiscountPassengerCategoryType.SeniorCitizen:
      return <SeniorCitizenInput {...props} />;
    default:
      return null;
  }
}
