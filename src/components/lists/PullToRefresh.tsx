import { RefreshControl } from 'react-native';

export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
}

/** The `refreshControl` of a list or a scrolling page. */
export const PullToRefresh = (props: PullToRefreshProps) => <RefreshControl {...props} />;
