const PICKUP_CODE = /(?:[a-zA-Z0-9]{3}-){2}[a-zA-Z0-9]{3}$|^[a-zA-Z0-9]{8,9}$/;

/** A pickup code is an order id, with or without hyphens. */
export const isPickupCodeInvalid = (code: string): boolean => !PICKUP_CODE.test(code);
