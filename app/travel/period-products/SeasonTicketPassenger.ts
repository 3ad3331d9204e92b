import type {
  EmployeeTicketRights,
  EmployeeTicketRightsContract,
} from '../passengers/personnel-rights/EmployeeTicketRights';
import { type AvailableSeasonTicket, SeasonPassengerType } from './seasonTicketProducts';

/** A passenger on a season ticket. */
export interface SeasonTicketPassenger {
  /** Mostly a `SeasonPassengerType`. */
  type: string;
  typeName?: string | undefined;
  description?: string | undefined;
  shortDescription?: string | undefined;
  /** Only set for passengers who travel on staff terms. */
  personnelTicketRight?: EmployeeTicketRights;
  selectedDiscountContract?: EmployeeTicketRightsContract;
}

export const mapSelectedTicketToPassenger = (product?: AvailableSeasonTicket): SeasonTicketPassenger =>
  product
    ? {
        type: product.passengerType,
        typeName: product.passengerTypeName,
        description: product.passengerTypeDescription,
        shortDescription: product.passengerTypeShortDescription,
      }
    : { type: SeasonPassengerType.ADULT };

/** One passenger for each passenger type among the products. */
export const getPassengersFromProducts = (products: AvailableSeasonTicket[]): SeasonTicketPassenger[] =>
  products
    .filter(
      ({ passengerType }, index) => products.findIndex((product) => product.passengerType === passengerType) === index,
    )
    .map(mapSelectedTicketToPassenger);

/** One passenger for each contract. */
export const getPassengersFromRights = (rights: EmployeeTicketRights[]): SeasonTicketPassenger[] =>
  rights.flatMap((right) =>
    right.contractsForUser.map((contract) => ({
      type: SeasonPassengerType.EMPLOYEE_DISCOUNT,
      typeName: contract.name,
      description: contract.description,
      shortDescription: right.name,
      personnelTicketRight: { ...right, contractsForUser: [contract] },
    })),
  );
