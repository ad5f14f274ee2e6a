import type { Page } from 'playwright-core';

/** A picture: one white point. */
export const POINT: Buffer = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAAAAAA6fptVAAAACklEQVR4nGP4DwABAQEAsTjFuAAAAABJRU5ErkJggg==',
  'base64',
);

/** For a page that is there in a moment: every picture is the same, and no sound comes. */
export async function withoutMedia(page: Page, picture = POINT): Promise<void> {
  await page.route('**/images/*', (route) => route.fulfill({ body: picture }));
  await page.route('**/sounds/*', (route) => route.abort());
}
