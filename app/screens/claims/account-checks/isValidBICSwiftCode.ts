export const isValidBICSwiftCode = (text: string): boolean => /^[A-Z]{6}([A-Z\d]{2}|[A-Z\d]{5})$/.test(text);
