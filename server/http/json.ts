const MARK = 'media:';

/** How records hold a picture or document of the media store. */
export const mediaKey = (key: string) => MARK + key;

/**
 * A phone and a browser reach this server under different host names. So records hold media keys only, and every
 * client sends and gets whole addresses with the host that works for it.
 */
export const toJson = (
  value: unknown,
  origin: string,
  form = (_name: string, item: unknown): unknown => item,
) =>
  JSON.stringify(value ?? {}, (name, item: unknown) =>
    typeof item === 'string' && item.startsWith(MARK)
      ? `${origin}/media/${item.slice(MARK.length)}`
      : form(name, item),
  );

export const fromJson = (text: string, origin: string): unknown =>
  JSON.parse(text, (_name, item: unknown) =>
    typeof item === 'string' && item.startsWith(`${origin}/media/`)
      ? MARK + item.slice(`${origin}/media/`.length)
      : item,
  );
