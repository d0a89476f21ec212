import { useState } from 'react';

import { RowSection } from '@/components/page/Section';
import { ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';

import { SwitchRow } from './SwitchRow';
import { channels } from './topics';

/** What the user wants to hear by one channel. The server has no place for it yet, so it lasts for one visit. */
export function ChannelSettings({ route }: ScreenProps<'Push' | 'SMS' | 'Email'>) {
  useRegisterScreen(ScreenNames.GENERAL_MENU);
  const [settings, setSettings] = useState<Record<string, boolean>>({});
  const toggleSwitch = (key: string) => setSettings((held) => ({ ...held, [key]: !held[key] }));

  return (
    <Page title={route.name} from="Notifications">
      {channels[route.name].map(({ title, topics }) => (
        <RowSection key={title} title={title}>
          {topics.map(({ key, label }) => (
            <SwitchRow
              key={key}
              label={label}
              on={settings[key] ?? false}
              onToggle={() => toggleSwitch(key)}
            />
          ))}
        </RowSection>
      ))}
    </Page>
  );
}
