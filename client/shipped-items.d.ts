/** The records of all items that ship, packed; the build makes them from the drawings. */
declare module 'shipped-items' {
  const items: string;
  export default items;
}
