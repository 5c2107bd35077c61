import type { Locator } from '@playwright/test';

/** Drags an item of a list to the place after another one. */
export const drag = async (from: Locator, to: Locator) => {
  const { mouse } = from.page();
  await from.scrollIntoViewIfNeeded();
  const start = (await from.boundingBox())!;
  const end = (await to.boundingBox())!;
  await mouse.move(start.x + 20, start.y + 5);
  await mouse.down();
  // Dragging starts with a long press.
  await from.page().waitForTimeout(400);
  await mouse.move(end.x + 20, end.y + 70, { steps: 10 });
  await mouse.up();
};
