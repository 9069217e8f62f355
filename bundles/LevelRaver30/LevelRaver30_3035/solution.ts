/*
 * Wins the level with all nine crossings, giving the balloons away before the axe is used on their
 * tree.
 */
import type { Meant, Player } from 'tools/workbench';

export default async ({ drag, isShown, tap }: Player) => {
  await drag('#qiqiu', 'oldWomanConnector');
  await drag('#fuzi', 'treeConnector');
  await drag('oldWomanTouchNode', 'treeBridgeConnector');
  await drag('#bag', 'oldWomanConnector');
  await drag('oldWomanTouchNode', 'wirePole1Connector');
  // Repeated because one stroke may not add up to the shaking that is needed; the loop ends when
  // the fizzing bottle replaces this one.
  while (isShown('colaMoveNode')) await drag('colaMoveNode', { x: 540, y: 480 });
  await drag('colaTouchNode', 'oldWomanConnector');
  await tap('#caocong');
  await drag('#wazi', 'coupleTreeConnector');
  await drag('oldWomanTouchNode', '#tanliwa');
  await drag('#yun', 'oldWomanConnector');
  await drag('#gui2', 'oldWomanConnector');
  await drag('bambooTouchNode', 'oldWomanConnector');
};

export const meant: Meant = {
  // The balloons fly off when the tree is felled under them; the last hint says so.
  deadEnd: ({ isShown }) => isShown('lostBalloons'),
};
