import { compose, drawing } from '../server/pictures/compose';

/** The logo as paths, its letters too, so that the app draws it without waiting for a font. */
export function logoPaths() {
  const flat = drawing(
    compose('<svg xmlns="http://www.w3.org/2000/svg" width="237" height="64"><use href="#logo"/></svg>'),
  ).toString();
  const [left, right, lane, word] = [...flat.matchAll(/<path[^>]* d="([^"]+)"/g)].map(([, path = '']) =>
    path
      .replace(/\d+\.\d+/g, (length) => String(Number(Number(length).toFixed(1))))
      .replace(/ ?([A-Z]) ?/g, '$1'),
  );
  return { left, right, lane, word };
}
