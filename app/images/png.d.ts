/** The bundler gives pictures numbers, which `Image` understands. */
declare module '*.png' {
  const image: number;
  export default image;
}
