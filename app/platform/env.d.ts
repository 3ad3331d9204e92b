/** The bundler inserts the build's EXPO_PUBLIC_… settings. */
declare const process: { readonly env: { readonly [name: string]: string | undefined } };
/** Installed with React Native for the browser, but without its types. */
declare module 'react-dom' {
  export function createPortal(children: import('react').ReactNode, container: Element): import('react').ReactPortal;
}
