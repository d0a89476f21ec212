import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { LinkRow } from '@/components/buttons/LinkRow';
import { END_SPACE } from '@/components/page/floating';
import { RowSection, Section } from '@/components/page/Section';
import { ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { SearchAndDrawerHeader } from '@/shell/SearchAndDrawerHeader';
import { useStore } from '@/store';
import { Colors, Fonts } from '@/theme';
import { personName } from '@/utils/names';

import { Avatar } from '../Avatar';
import { logout } from '../logout';
import { CopyLine } from './CopyLine';
import { menuSections } from './menuLinks';
import { PlanBlock } from './PlanBlock';
import { VerificationState } from './VerificationState';

/** Who the user is, and the way to everything that is theirs. */
export function Menu() {
  const user = useStore((state) => state.user.user);
  useRegisterScreen(ScreenNames.GENERAL_MENU);
  if (!user) return null;

  const { image, dealerName, userVerified, loginId, promotionCode, role } = user;
  return (
    <View style={styles.page}>
      <SearchAndDrawerHeader isShowLogo />
      <ScrollView contentContainerStyle={styles.content}>
        <Section style={styles.person}>
          <Avatar image={image} />
          <Text role="heading" style={styles.name}>
            {dealerName || personName(user)}
          </Text>
          <VerificationState verified={userVerified} />
          {loginId && (
            <CopyLine caption="User ID:" text={loginId} color={Colors.blue} copied="Copied to Clipboard!" />
          )}
          {(role === 'dealer' || role === 'service') && <PlanBlock kind={role} user={user} />}
          {promotionCode && (
            <CopyLine
              caption="Promotion Code:"
              text={promotionCode}
              color={Colors.orange}
              copied="Promotion Code Copied"
            />
          )}
        </Section>
        {menuSections(role).map(({ title, links }) => (
          <RowSection key={title} title={title}>
            {links.map((link) => (
              <LinkRow key={link.title} {...link} />
            ))}
          </RowSection>
        ))}
        <RowSection>
          <LinkRow
            title="Sign Out"
            icon="log-out-outline"
            color={Colors.lightRed}
            open={() => logout().catch(console.warn)}
          />
        </RowSection>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.homeBackground },
  /** The chat button lies over the page's end, which can be scrolled clear of it. */
  content: { padding: 16, paddingBottom: END_SPACE, gap: 20 },
  person: { alignItems: 'center', gap: 10 },
  name: { ...Fonts.fontBold, fontSize: 22, lineHeight: 30, color: Colors.labelColor, textAlign: 'center' },
});
