/** Always the stand-in: browsers have no native modules and are only used for trying and testing. */
export function nativeSdk<Sdk extends object>(_name: string, createStandIn: () => Sdk, _absent: Sdk): Sdk {
  return createStandIn();
}
