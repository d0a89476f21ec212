import { RefreshControl } from 'react-native';

import { usePull, type PullToRefreshProps } from './usePull';

/** The `refreshControl` of a list or a scrolling page, which adds properties of its own. */
export const PullToRefresh = (props: PullToRefreshProps) => <RefreshControl {...props} {...usePull(props)} />;
