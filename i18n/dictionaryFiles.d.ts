/** One language of the tables, made by build/dictionaries.ts. */
declare module 'virtual:dictionary/*' {
  const texts: readonly [key: string, text: string | import('./dictionary').PluralText][];
  export default texts;
}
