/** Without the plus sign. */
export const getDefaultCallingCode = (isSweden: boolean): string => (isSweden ? '46' : '47');
