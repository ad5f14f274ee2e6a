const DURATION = { short: 2000, long: 3500, indefinite: Number.POSITIVE_INFINITY };

/** Shows a line of text with one button for a while. A new message takes the old one's place. */
export type ShowMessage = (
  text: string,
  duration: keyof typeof DURATION,
  button: string,
  onPress: () => void,
) => void;

/** The strip at the lower edge of the page. Until a script takes it over, it loads the page again. */
export function messageStrip(strip: HTMLElement): { show: ShowMessage; hide: () => void } {
  const line = strip.querySelector('span') as HTMLSpanElement;
  const button = strip.querySelector('a') as HTMLAnchorElement;
  button.role = 'button';
  strip.classList.remove('unattended');
  let end: ReturnType<typeof setTimeout> | undefined;
  const hide = () => {
    clearTimeout(end);
    strip.classList.remove('shown');
  };
  const show: ShowMessage = (text, duration, label, onPress) => {
    hide();
    line.textContent = text;
    button.textContent = label;
    button.onclick = (event) => {
      event.preventDefault();
      hide();
      onPress();
    };
    strip.classList.add('shown');
    if (duration !== 'indefinite') end = setTimeout(hide, DURATION[duration]);
  };
  return { show, hide };
}
