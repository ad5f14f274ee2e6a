import type { Page } from 'playwright-core';

const POINT = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAAAAAA6fptVAAAACklEQVR4nGP4DwABAQEAsTjFuAAAAABJRU5ErkJggg==',
  'base64',
);

/** For a page that is there in a moment: every picture is one white point, and no sound comes. */
export async function withoutMedia(page: Page): Promise<void> {
  await page.route('**/images/*', (route) => route.fulfill({ body: POINT }));
  await page.route('**/sounds/*', (route) => route.abort());
}
