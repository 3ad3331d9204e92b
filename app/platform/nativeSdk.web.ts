/** There are no native modules in a browser, which serves for trying and testing: always the stand-in. */
export function nativeSdk<Sdk extends object>(_name: string, createStandIn: () => Sdk, _absent: Sdk): Sdk {
  return createStandIn();
}
