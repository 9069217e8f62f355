/** What a browser may be told about the finished game, so that it runs nothing else. */
import { createHash } from 'node:crypto';
import type { Settings } from './settings';

/** A content security policy for the page as it was built. */
export function policyFor(page: string, { VITE_ADMIN_URL, VITE_BACKUP_ADMIN_URL }: Settings = {}): string {
  const hashes = (tag: string) =>
    [...page.matchAll(new RegExp(`<${tag}\\b[^>]*>([^]+?)</${tag}>`, 'g'))].map(
      ([, code]) => `'sha256-${createHash('sha256').update(code).digest('base64')}'`,
    );
  const services = [VITE_ADMIN_URL, VITE_BACKUP_ADMIN_URL].flatMap((url) => (url ? new URL(url).origin : []));
  const kinds = { 'script-src': hashes('script'), 'style-src': hashes('style'), 'connect-src': services };
  const own = Object.entries(kinds).flatMap(([kind, more]) => (more.length ? [`${kind} 'self' ${more.join(' ')}`] : []));
  return ["default-src 'self'", ...own].join('; ');
}
