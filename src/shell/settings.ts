/** What differs between the places where the game is offered. */
export const settings = {
  /** The ad network's identifiers of our two ad units; the phone app needs them. */
  adUnits: { interstitial: '', rewardvideo: '' },
  links: {
    /** Scheme and host of the link service; '' is the game's own host. Undefined: nobody is asked. */
    service: undefined as string | undefined,
    /** Taken as the page's address when it has none. */
    defaultAddress: 'https://example.com/',
    /** A partner whose host is reported under another name. */
    partnerHost: 'partner.example.com',
    partnerReportedAs: 'example.com',
  },
};

export type Settings = typeof settings;
