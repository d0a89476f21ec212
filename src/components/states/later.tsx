import { useEffect, useState, type ComponentType, type ReactNode } from 'react';

import { reloadIfOutdated } from '@/platform/release';

import { LoadingMark } from './LoadingMark';

/**
 * A component whose file is loaded when it is first shown. `React.lazy` would keep a failure for good; this one throws
 * it to the nearest `ErrorBoundary` and asks for the file again when it is next shown, by "Try again" or otherwise.
 */
export function later<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  meanwhile: ReactNode = <LoadingMark />,
) {
  const file: { component?: ComponentType<Props>; hasFailed?: boolean } = {};

  async function fetchFile() {
    try {
      file.component = await load();
    } catch (error) {
      if (file.hasFailed) await reloadIfOutdated();
      file.hasFailed = true;
      throw error;
    }
  }

  return function Later(props: Props) {
    const [Shown, setShown] = useState(() => file.component);
    const [failure, setFailure] = useState<{ error: unknown }>();

    useEffect(() => {
      if (!file.component) {
        fetchFile().then(
          () => setShown(() => file.component),
          (error) => setFailure({ error }),
        );
      }
    }, []);

    if (failure) throw failure.error;
    return Shown ? <Shown {...props} /> : meanwhile;
  };
}
