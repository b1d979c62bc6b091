/** A file that the browser fetches by its address. */
declare module '*.wasm' {
  const file: string | { uri: string };
  export default file;
}
