import { box, footBar, moneyItem, scene, shopFront, signButton } from '../../../gamekit/kit';

/** A counter below the summit: what is above it stays in sight. */
export const kingwarShopPanelScene = scene(
  'shop/kingwarShopPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0 },
    box(
      { left: 0, right: 0, top: 120, bottom: 0, solid: true },
      footBar(10),
      ...shopFront(
        moneyItem({ name: 'money', x: 470, y: 238 }),
        signButton('close', { name: 'btnClose', x: 648, y: 8 }),
      ),
    ),
  ),
);
