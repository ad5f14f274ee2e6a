import { holds } from './holds.ts';
import type { Settings } from './settings.ts';

/** How the page can be asked where it is shown. */
interface Whereabouts {
  isFramed: boolean;
  referrer: string;
  address: string;
}

/** The value of a key in an address, as it stands there; null if the address lacks the key. */
function getQueryString(field: string, url: string): string | null {
  return new RegExp(`[?&]${field}=([^&#]*)`, 'i').exec(url)?.[1] ?? null;
}

/** The name under which the link service knows the site that shows the game; null: it has none. */
export function reportedDomain(where: Whereabouts, links: Settings['links']): string | null {
  const address = (where.isFramed ? where.referrer : where.address) || links.defaultAddress;
  // A content network shows the game for another site, whose full address follows in `ref`.
  if (address.includes('cdn')) return getQueryString('ref', address)?.slice(6) ?? null;
  const host = address.replace('http://', '').replace('https://', '').split(/[/?#]/)[0] ?? '';
  return host === links.partnerHost ? links.partnerReportedAs : host;
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Asks the link service whether links may be shown on this site, in two steps. Whatever fails,
 * they stay as they are and the player hears nothing of it.
 */
export async function checkLinkStatus(
  where: Whereabouts,
  links: Settings['links'],
  request: typeof fetch = fetch,
): Promise<void> {
  const domain = reportedDomain(where, links);
  if (domain === null || links.service === undefined) return;
  try {
    const query = new URLSearchParams({ domain_name: domain });
    const first = await request(`${links.service}/check_access/check_link.php?${query}`, {
      credentials: 'omit',
    });
    if (first.status !== 200) return;
    const site: unknown = await first.json();
    if (!isRecord(site)) return;
    console.log('CUrrent URL --', site.web_url);
    const second = await request(`${links.service}/check_access/check_adstext.php`, {
      method: 'POST',
      body: new URLSearchParams({ url: String(site.web_url ?? '') }),
    });
    if (!second.ok) return;
    const answer: unknown = await second.json();
    const adcode = isRecord(answer) ? String(answer.adcode) : '';
    if (adcode === '0' || adcode === '1') holds.showLink = adcode === '0';
  } catch {
    // No service, no network or no sense in the answer: the links stay as they are.
  }
}
