import { expect, it } from 'vitest';
import { start } from './server';

it('answers the question for the configuration, from a page anywhere', async () => {
  const admin = await start();
  try {
    const answer = await fetch(`${admin.url}v1/dovede/configV3?appkey=&version=1`);
    expect(answer.headers.get('Access-Control-Allow-Origin')).toBe('*');
    const { data } = await answer.json();
    for (const group of [data.config.p1, data.config.p2]) expect([group.banList, group.hotList].every(Array.isArray)).toBe(true);
    expect((await fetch(`${admin.url}v1/dovede/configV3`, { method: 'OPTIONS' })).status).toBe(204);
    expect((await fetch(`${admin.url}other`)).status).toBe(404);
  } finally {
    admin.close();
  }
});
