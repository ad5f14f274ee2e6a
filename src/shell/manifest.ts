import sounds from '../sound/table.json' with { type: 'json' };
import { fileNameOf } from './picture-files.ts';
import stamps from './stamps.json' with { type: 'json' };

/** A file that is loaded before play begins, under the name by which the game knows it. */
interface ManifestEntry {
  id: string;
  src: string;
}

/**
 * The art tool takes each stamp from the file's content. So a redrawn picture has a new address,
 * and a browser may keep all others for ever.
 */
export const manifest: readonly ManifestEntry[] = Object.entries(stamps).map(([id, stamp]) => ({
  id,
  src: `images/${fileNameOf(id)}?${stamp}`,
}));

export const sound_manifest: readonly ManifestEntry[] = Object.entries(sounds).map(
  ([id, { file }]) => ({ id, src: `sounds/${file}` }),
);
