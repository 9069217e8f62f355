/** Options as one writes them in an element. */
export const written = (options: object): string =>
  Object.entries(options)
    .map(([name, value]) => (typeof value === 'string' ? ` ${name}="${value}"` : ` ${name}={${code(value)}}`))
    .join('');
export const code = (value: unknown): string =>
  typeof value !== 'object' || !value
    ? JSON.stringify(value).replace(/"/g, "'")
    : `{ ${Object.entries(value)
        .map(([name, part]) => `${name}: ${code(part)}`)
        .join(', ')} }`;
