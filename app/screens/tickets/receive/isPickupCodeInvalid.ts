const PICKUP_CODE = /(?:[a-zA-Z0-9]{3}-){2}[a-zA-Z0-9]{3}$|^[a-zA-Z0-9]{8,9}$/;

/** A code is an order's id, with or without its hyphens. */
export const isPickupCodeInvalid = (code: string): boolean => !PICKUP_CODE.test(code);
