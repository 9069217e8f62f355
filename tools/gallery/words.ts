/** A value as one writes it in code. */
export const code = (value: unknown): string =>
  typeof value !== 'object' || !value
    ? JSON.stringify(value).replace(/"/g, "'")
    : `{ ${Object.entries(value)
        .map(([name, part]) => `${name}: ${code(part)}`)
        .join(', ')} }`;
