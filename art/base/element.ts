/**
 * The same drawing as an element: `thing('hammer', { size: 90 })` is `<Thing name="hammer" size={90} />`.
 * Elements of a drawing know no children, so whatever stands between the tags is left out.
 */
export const element =
  <Name extends string, Options extends object>(draw: (name: Name, options?: Options) => string) =>
  ({ name, ...options }: { name: Name } & Options) =>
    draw(name, options as unknown as Options);
