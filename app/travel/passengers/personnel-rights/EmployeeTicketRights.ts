import { JsonDecoder } from '../../../core/decoding/JsonDecoder';

export interface EmployeeTicketRightsContract {
  name: string;
  description: string;
  uuid: string;
  type: string;
  typeShortName: string;
}

export interface EmployeeTicketRightsCoupon {
  available: number;
  remaining: number;
}

/** The contracts that let somebody travel on staff terms. */
export interface EmployeeTicketRights {
  name: string;
  typeOfContract: string;
  coupons?: EmployeeTicketRightsCoupon | undefined;
  isUser: boolean;
  contractsForUser: EmployeeTicketRightsContract[];
  shortDescription?: string | undefined;
}

export const EmployeeTicketRightsContractDecoder = JsonDecoder.object<EmployeeTicketRightsContract>(
  {
    name: JsonDecoder.string,
    description: JsonDecoder.string,
    uuid: JsonDecoder.string,
    type: JsonDecoder.string,
    typeShortName: JsonDecoder.string,
  },
  'EmployeeTicketRightsContractDecoder',
);

export const EmployeeTicketRightsCouponDecoder = JsonDecoder.object<EmployeeTicketRightsCoupon>(
  { available: JsonDecoder.number, remaining: JsonDecoder.number },
  'EmployeeTicketRightsCouponDecoder',
);

export const EmployeeTicketRightsDecoder = JsonDecoder.object<EmployeeTicketRights>(
  {
    name: JsonDecoder.string,
    typeOfContract: JsonDecoder.string,
    coupons: JsonDecoder.optional(EmployeeTicketRightsCouponDecoder),
    isUser: JsonDecoder.boolean,
    contractsForUser: JsonDecoder.array(EmployeeTicketRightsContractDecoder, 'contractsForUser'),
    shortDescription: JsonDecoder.optional(JsonDecoder.string),
  },
  'EmployeeTicketRightsDecoder',
);
