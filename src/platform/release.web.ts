/**
 * After a new release, a page that was opened before asks for files that are gone. Only the new page knows the names
 * of theirs.
 */
export async function reloadIfOutdated() {
  const entry = document.querySelector('script[src*="/index-"]')?.getAttribute('src');
  const answer = await fetch('/', { cache: 'no-cache' }).catch(() => undefined);
  if (entry && answer?.ok && !(await answer.text()).includes(entry)) window.location.reload();
}
