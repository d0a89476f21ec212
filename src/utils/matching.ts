/** The items whose text contains what was typed, whatever the case. */
export function matching<Item>(items: Item[], query: string, text: (item: Item) => string): Item[] {
  const wanted = query.toLowerCase();
  return items.filter((item) => text(item).toLowerCase().includes(wanted));
}
