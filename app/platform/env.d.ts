/** The bundler puts the build's EXPO_PUBLIC_… settings here. */
declare const process: { readonly env: { readonly [name: string]: string | undefined } };
/** React Native for the browser brings it along, without its types. */
declare module 'react-dom' {
  export function createPortal(children: import('react').ReactNode, container: Element): import('react').ReactPortal;
}
