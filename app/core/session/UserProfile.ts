export interface PhoneNumber {
  nationalNumber?: string;
  /** Digits without a plus sign, such as "47". */
  countryCode?: string;
}

export interface UserProfile {
  userId: string;
  firstName: string;
  lastName: string;
  email: string;
  birthdate: string;
  cellphone: string;
  address: { zipCode?: string; countryCode?: string; [field: string]: unknown };
  phoneNumber?: PhoneNumber;
  hasEmployeeTicketRights: boolean;
}
