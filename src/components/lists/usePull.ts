import { useAction } from '@/utils/useAction';

export interface PullToRefreshProps {
  /** For lists whose reading goes on after `onRefresh` has ended. */
  refreshing?: boolean;
  /** The mark turns until this has ended. */
  onRefresh: () => unknown;
}

/** What both kinds of `PullToRefresh` do when the page is pulled down. */
export function usePull({ refreshing = false, onRefresh }: PullToRefreshProps) {
  const pull = useAction<void>(async () => onRefresh(), console.warn);
  return { refreshing: refreshing || pull.busy, onRefresh: () => pull.run() };
}
