import { useState } from 'react';

import type { UserAccount } from '@/api/records';
import { PillTabs } from '@/components/buttons/PillTabs';
import { useRecordings } from '@/components/media/useRecordings';
import { RowSection } from '@/components/page/Section';

import type { LeadKind } from '../leads/leadKinds';
import type { Lead } from '../leads/records';
import { Entry } from './Entry';

const logs = [
  { value: 'notes', text: 'Notes' },
  { value: 'callList', text: 'Call History' },
  { value: 'whatsappList', text: 'Whatsapp History' },
] as const;
type Log = (typeof logs)[number]['value'];

const logOf: Partial<Record<LeadKind, Log>> = { call: 'callList', whatsapp: 'whatsappList' };

interface HistoryProps {
  role: UserAccount['role'];
  lead: Lead;
  kind: LeadKind;
}

/** Notes, calls and messages, the newest first. Sales agents see all, others the notes and the list the lead came by. */
export function History({ role, lead, kind }: HistoryProps) {
  const isAgent = role === 'sales_field';
  const [tab, setTab] = useState<Log>('notes');
  const log = isAgent ? tab : (logOf[kind] ?? 'notes');
  const recordings = useRecordings();
  const title = logs.find(({ value }) => value === log)?.text;

  const entriesOf = (list: Log) =>
    lead[list]
      .map((entry, index) => {
        // An entry goes by its place among the oldest, which a new one doesn't change.
        const key = `${list} ${index}`;
        return (
          <Entry
            key={key}
            entry={entry}
            playing={recordings.playing === key}
            onPlay={(file) => recordings.press(key, file)}
          />
        );
      })
      .reverse();
  const notesApart = !isAgent && log !== 'notes' && lead.notes.length > 0;
  return (
    <>
      {isAgent && <PillTabs options={logs} value={tab} onChange={setTab} />}
      <RowSection title={isAgent ? undefined : title}>{entriesOf(log)}</RowSection>
      {notesApart && <RowSection title="Notes">{entriesOf('notes')}</RowSection>}
    </>
  );
}
