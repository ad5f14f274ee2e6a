// Once, before any of these tests: they all play the built folder.
export { buildGame as setup } from '../../tools/page.ts';
