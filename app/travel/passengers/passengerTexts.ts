import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { AddonType } from './AddonType';
import {
  CommonCategoryType,
  DiscountPassengerCategoryType,
  type PassengerCategoryType,
  UnSaveablePassengerCategoryType,
} from './PassengerCategory';

const text = createTextWithBundle({
  [CommonCategoryType.Adult]: { no: 'Voksen', sv: 'Vuxen', en: 'Adult' },
  [CommonCategoryType.Child]: { no: 'Barn', sv: 'Barn', en: 'Child' },
  [DiscountPassengerCategoryType.Student]: { no: 'Student', sv: 'Student', en: 'Student' },
  [DiscountPassengerCategoryType.SeniorCitizen]: { no: 'Honnør', sv: 'Senior', en: 'Senior' },
  [DiscountPassengerCategoryType.Military]: { no: 'Militær', sv: 'Militär', en: 'Military' },
  [UnSaveablePassengerCategoryType.PersonnelTicket]: {
    no: 'Personalbillett',
    sv: 'Personalbiljett',
    en: 'Employee ticket',
  },
  [UnSaveablePassengerCategoryType.MultiRideTicket]: { no: 'Flexbillett', sv: 'Flexbiljett', en: 'Flex ticket' },
  [UnSaveablePassengerCategoryType.SpotReservationTicket]: {
    no: 'Plassbillett',
    sv: 'Platsbiljett',
    en: 'Seat reservation',
  },
  [AddonType.BICYCLE]: { no: 'Sykkel', sv: 'Cykel', en: 'Bicycle' },
  [AddonType.STROLLER]: { no: 'Barnevogn', sv: 'Barnvagn', en: 'Pushchair' },
  [AddonType.WHEELCHAIR]: { no: 'Rullestol', sv: 'Rullstol', en: 'Wheelchair' },
  [AddonType.SMALL_ANIMAL]: { no: 'Lite kjæledyr', sv: 'Litet husdjur', en: 'Small pet' },
  [AddonType.LARGE_ANIMAL]: { no: 'Stort kjæledyr', sv: 'Stort husdjur', en: 'Large pet' },
});

export const getDescriptionFromCategoryType = (type: PassengerCategoryType): string => text(type);
export const getAddonDescriptionFromType = (type: AddonType): string => text(type);

/** Plurals in lower case. Names that stay the same are left out. */
export const passengerPlurals = createTextWithBundle({
  adult: { no: 'voksne', sv: 'vuxna', en: 'adults' },
  child: { no: 'barn', sv: 'barn', en: 'children' },
  student: { no: 'studenter', sv: 'studenter', en: 'students' },
  senior_citizen: { no: 'honnør', sv: 'seniorer', en: 'seniors' },
  bicycle: { no: 'sykler', sv: 'cyklar', en: 'bicycles' },
  stroller: { no: 'barnevogner', sv: 'barnvagnar', en: 'pushchairs' },
  wheelchair: { no: 'rullestoler', sv: 'rullstolar', en: 'wheelchairs' },
  small_animal: { no: 'små kjæledyr', sv: 'små husdjur', en: 'small pets' },
  large_animal: { no: 'store kjæledyr', sv: 'stora husdjur', en: 'large pets' },
});
