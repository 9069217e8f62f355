/**
 * What belongs to the product and not to its code: addresses, keys, ids at the hosts. `.env.sample` lists them all.
 * Without a setting the game leaves out what would need it.
 */
export const setting = (name: string): string => {
  const given = import.meta.env as Record<string, string | undefined> | undefined;
  return given?.[`VITE_${name}`] ?? '';
};
