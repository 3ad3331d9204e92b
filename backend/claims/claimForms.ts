type Check = (value: unknown) => boolean;
type Form = Record<string, { isRequired: boolean; isValid: Check }>;

const isText: Check = (value) => typeof value === 'string' && value !== '';
const isBoolean: Check = (value) => typeof value === 'boolean';
const isListOfTexts: Check = (value) => Array.isArray(value) && value.every(isText);
const is =
  (wanted: string): Check =>
  (value) =>
    value === wanted;

const required = (isValid: Check) => ({ isRequired: true, isValid });
const optional = (isValid: Check) => ({ isRequired: false, isValid });
const record = (form: Form) => required((value) => findFaults(form, value).length === 0);

const person: Form = { firstName: required(isText), lastName: required(isText), email: required(isText) };
const account: Form = { accountNumber: optional(isText), extraAccountInfo: optional(isText) };

const refundOrCompensation: Form = {
  ticketId: required(isText),
  itineraryId: required(isText),
  ...person,
  ...account,
  iban: optional(isText),
  attachments: required(isListOfTexts),
  attachmentDescription: optional(isText),
  travelInfo: record({ from: required(isText), to: required(isText) }),
};

/** The fields of each type of claim. The keys are the ends of the paths. */
export const claimForms = {
  'refundOrCompensation/delayOrCancellation': {
    ...refundOrCompensation,
    expenses: required(isBoolean),
    journeyCompleted: required(isBoolean),
  },
  'refundOrCompensation/conditionsDuringTravel': refundOrCompensation,
  'refundOrCompensation/other': refundOrCompensation,
  paymentTrouble: {
    modality: required(is('TRAIN')),
    topic: required(is('PAYMENT_TROUBLE')),
    referenceCode: required(isText),
    subject: required(is('Betalingsproblemer')),
    description: required(isText),
    attachments: required(isListOfTexts),
    customerInfo: record({ customerNumber: required(isText), ...person }),
    ...account,
  },
} satisfies Record<string, Form>;

/** Lists fields that are unknown, missing or of the wrong type. */
export function findFaults(form: Form, value: unknown): string[] {
  if (typeof value !== 'object' || value === null) return ['no record'];
  const given = value as Record<string, unknown>;
  return [
    ...Object.keys(given).filter((name) => !Object.hasOwn(form, name)),
    ...Object.entries(form)
      .filter(([name, { isRequired, isValid }]) => (Object.hasOwn(given, name) ? !isValid(given[name]) : isRequired))
      .map(([name]) => name),
  ];
}
