import { leaveUnasked } from './unloadQuestion.web';

/** Other kinds of addresses are refused: a browser would run some of them as a script. */
export async function openLink(url: string) {
  if (/^https?:/.test(url)) window.open(url, '_blank', 'noopener');
  else if (/^(tel|mailto):/.test(url)) leaveUnasked(() => location.assign(url));
  else return false;
  return true;
}
