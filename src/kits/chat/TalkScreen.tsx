import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { UserAccount } from '@/api/records';
import { Header } from '@/components/page/Header';
import { Loaded } from '@/components/states/Loaded';
import { useStore } from '@/store';
import { isSignedOut } from '@/store/user';
import { Colors } from '@/theme';

import { titleOf } from './cards/people';
import type { ChatSettings, Talk } from './settings';
import { useThread, type Thread } from './useThread';

/** What a chat's screen has at hand once its talk is there. */
export interface OpenTalk<Known extends Talk> {
  user: UserAccount;
  talk: Known;
  thread: Thread;
}

interface TalkScreenProps<Known extends Talk> {
  settings: ChatSettings<Known>;
  id: string;
  /** Stands at the right of the header. */
  aside: (talk: Known, user: UserAccount) => ReactNode;
  /** All below the header: a `TalkPage`. */
  children: (open: OpenTalk<Known>) => ReactNode;
}

/** The frame of every chat. Another thread, or another user, starts it anew. */
export function TalkScreen<Known extends Talk>(props: TalkScreenProps<Known>) {
  const email = useStore((state) => state.user.user?.email);
  return <KnownTalk key={`${props.id} ${email}`} {...props} />;
}

function KnownTalk<Known extends Talk>({ settings, id, aside, children }: TalkScreenProps<Known>) {
  const user = useStore((state) => state.user.user);
  const signedOut = useStore(isSignedOut);
  const { query, ...thread } = useThread(settings, id);
  const talk = query.data;
  return (
    <View style={styles.page}>
      <Header
        title={user && talk ? titleOf(user, talk) : ''}
        backScreen="All Offers"
        rightIcon={user && talk && aside(talk, user)}
      />
      <Loaded query={query} signedOut={signedOut}>
        {(loaded) => user && children({ user, talk: loaded, thread })}
      </Loaded>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.homeBackground } });
