export const inertWhile = (hidden: boolean) => (element: HTMLElement | null) => {
  element?.toggleAttribute('inert', hidden);
};

const ROW = 'data-sideways-row';

/** Marks the row, and keeps no list of them: nobody tells when one has gone. */
export const inertOffView = (row: HTMLElement | null) => void row?.setAttribute(ROW, '');

const isOnView = (row: HTMLElement) => {
  const { left, width } = row.getBoundingClientRect();
  return left + width / 2 > 0 && left + width / 2 < window.innerWidth;
};

// Only while the focus moves: a row that looks in at the edge can still be pressed.
document.addEventListener('keydown', ({ key }) => {
  if (key !== 'Tab') return;
  const rows = document.querySelectorAll<HTMLElement>(`[${ROW}]`);
  const offView = [...rows].filter((row) => !isOnView(row));
  for (const row of offView) row.inert = true;
  // For a style in public/index.html.
  document.documentElement.classList.add('tabbing');
  setTimeout(() => {
    document.documentElement.classList.remove('tabbing');
    for (const row of offView) row.inert = false;
  });
});
