export const isMapAvailable: boolean = true;
