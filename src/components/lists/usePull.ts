import { useAction } from '@/utils/useAction';

export interface PullToRefreshProps {
  /** For lists whose reading goes on after `onRefresh` has ended. */
  refreshing?: boolean;
  /** The mark turns until this has ended. */
  onRefresh: () => unknown;
  /** Where a loader tells when the list is there: how long the mark turns. */
  turnsFor?: number;
}

/** What both kinds of `PullToRefresh` do when the page is pulled down. */
export function usePull({ refreshing = false, onRefresh, turnsFor }: PullToRefreshProps) {
  const pull = useAction<void>(async () => {
    await onRefresh();
    if (turnsFor) await new Promise((end) => setTimeout(end, turnsFor));
  }, console.warn);
  return { refreshing: refreshing || pull.busy, onRefresh: () => pull.run() };
}
