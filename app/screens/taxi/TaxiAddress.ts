export interface TaxiAddress {
  street: string;
  houseNumber: string;
  district: string;
  postalCode: string;
  latitude: number;
  longitude: number;
}

/** Where a taxi picks somebody up, and where it brings them. */
export interface TaxiRoute {
  from: TaxiAddress;
  to: TaxiAddress;
}
