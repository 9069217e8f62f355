import type { Player } from 'tools/workbench';

export default async ({ drag, tap }: Player) => {
  await drag('phone11', 'flowerConnector');
  await drag('phone10', 'bookConnector');
  await drag('phone9', 'woConnector');
  await drag('phone8', 'xiangConnector');
  await tap('cabinetClickNode');
  await drag('phone7', 'cabinetConnector');
  await drag('phone6', 'quiltConnector');
  await tap('wcClickNode');
  await drag('phone5', 'wcConnector');
  await drag('phone4', 'wcCabinetConnector');
  await drag('phone3', 'ditanConnector');
  await drag('phone2', 'kongtiaoConenctor');
  await drag('phone1', 'mouseConnector');
};

export const lose = async ({ tap }: Player) => {
  await tap('doorClickNode');
};
