import { useEffect, useEffectEvent } from 'react';

import { addBackAction } from './browserHistory.web';
import type { BackAction } from './useBackAction';

export function useBackAction(onBack: BackAction, active = true) {
  const handle = useEffectEvent(onBack);
  useEffect(() => (active ? addBackAction(() => handle()) : undefined), [active]);
}
