/*
 * Plays level 3021 through in eleven gestures, awaiting each one so that the next starts only when
 * the one before it is over.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, tap, doubleTap, slide }: Player) => {
  await drag('#maodishang', 'womanHeadNode');
  await drag('#huanyifu', '#huanyifu2');
  await drag('#faquan', 'womanHeadNode');
  await doubleTap('handPointClickNode');
  await tap('#wanshou');
  await slide('#waimao', 'right');
  await slide('#weisuo', 'left');
  await drag('#xiezi2', '#xiezi');
  await drag('#nvshengkuzi2', '#qunzi');
  await slide('woman2HeadNode', 'down');
  await tap('woman2HandNode');
};
