/** Gift cards can't be used yet: none is listed, and none pays a part. */
export const useGiftCardsState = () => ({ valueCodes: [] as string[] });
