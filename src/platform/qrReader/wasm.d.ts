/** The import of such a file is its address, from which the browser loads it. */
declare module '*.wasm' {
  const file: string | { uri: string };
  export default file;
}
