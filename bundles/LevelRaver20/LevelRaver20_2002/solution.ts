import type { Player } from 'tools/workbench';

export default async ({ doubleTap, drag, slide, tap }: Player) => {
  const count = async (men: string, card?: string) => {
    await tap(`answer${men}`);
    if (card) await tap(card);
  };
  await tap('#bathroomDoor');
  await doubleTap('showDeliverTrigger');
  await tap('#door');
  await tap('#door2');
  await slide('#curtain2', 'right', 100);
  await drag('#duster', 'windowConnector');
  await drag('#hammer', 'floorConnector');
  await drag('#hammer', 'deskConnector');
  await count('Album', 'albumDetail');
  await count('Phone', 'phoneDetail');
  for (const men of ['Bathroom', 'DeliveryMan', 'Cabinet', 'Conditioner', 'Curtain', 'Qiang', 'Wang', 'Desk', 'Yoga', 'Floor'])
    await count(men);
};
