import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { required, SOMETHING_WENT_WRONG } from '@/api/errors';
import { listOf, number as readNumber } from '@/api/fields';
import type { Role, UserSearchHit } from '@/api/records';
import { accountHit } from '@/api/records/account';
import { api } from '@/api/request';
import { UIButton } from '@/components/buttons/UIButton';
import { CustomInput } from '@/components/fields/CustomInput';
import { DropDown } from '@/components/fields/DropDown';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedList } from '@/components/lists/usePagedList';
import { Notice } from '@/components/states/Notice';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { Colors, Fonts } from '@/theme';
import { errorToast } from '@/utils/toasts';
import { digitsOnly } from '@/utils/useField';

import { AccountCard } from './AccountCard';

type SearchedRole = Extract<Role, 'dealer' | 'user' | 'service' | 'sales_field'>;

const roles: { label: string; value: SearchedRole }[] = [
  { label: 'Dealer', value: 'dealer' },
  { label: 'User', value: 'user' },
  { label: 'Service', value: 'service' },
  { label: 'Sales_field', value: 'sales_field' },
];

/** What the agent looks for, as it stood when "Search" was pressed. */
interface Search {
  number?: string;
  role?: SearchedRole;
}

/** Lets a sales agent take somebody's account to work for: the screen that asked gets the choice. */
export function ChooseDealer({ route, navigation }: ScreenProps<'ChooseDealer'>) {
  const [number, setNumber] = useState('');
  const [role, setRole] = useState<SearchedRole>();
  const [open, setOpen] = useState(false);
  const [search, setSearch] = useState<Search>();
  const accounts = usePagedList({
    key: ['accounts', search],
    load: async (from, size) => {
      const sort = { field: 'updatedAt', type: 'asc' };
      const { users, count } = await api.post('user/search', {
        from,
        size,
        sort,
        ...search,
      });
      return { rows: required(listOf(accountHit)(users ?? [])), total: readNumber(count) };
    },
    idOf: ({ _source }) => _source.userId ?? _source.email ?? '',
    size: 8,
    enabled: search !== undefined,
    errorToast: SOMETHING_WENT_WRONG,
    keepsRows: true,
  });

  const find = () => {
    const next = { number: number || undefined, role };
    if (search && search.number === next.number && search.role === role) void accounts.refetch();
    else setSearch(next);
  };
  const choose = ({ userId, email }: UserSearchHit['_source']) => {
    route.params.getData({ userId, email });
    navigation.goBack();
  };
  return (
    <Page title="Choose Dealer" from="Back" scrolls={false}>
      <View style={styles.form}>
        <View style={styles.row}>
          <View style={styles.field}>
            <CustomInput
              value={number}
              placeholder="Search By Number"
              keyboardType="number-pad"
              height={50}
              bgWhite
              otherStyles={Fonts.sub}
              onChangeText={(text) =>
                digitsOnly(text) ? setNumber(text) : errorToast('Please enter valid number')
              }
              onSubmitEditing={find}
            />
          </View>
          <View style={styles.field}>
            <DropDown
              open={open}
              setOpen={setOpen}
              value={role}
              setValue={setRole}
              items={roles}
              placeholder="Select Role"
              dropDownDirection="BOTTOM"
              containerStyle={styles.role}
            />
          </View>
        </View>
        <UIButton text="Search" type="secondary" size="large" loading={accounts.loading} onPress={find} />
      </View>
      {search ? (
        <PagedList
          list={accounts}
          empty="No Data To Show"
          moreButton="Load More"
          renderRow={({ _source }) => <AccountCard account={_source} onChoose={() => choose(_source)} />}
        />
      ) : (
        <Notice empty text="No Data To Show" />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  form: {
    zIndex: 1,
    gap: 12,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderColor,
    backgroundColor: Colors.white,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, zIndex: 1 },
  // Side by side on all but the narrowest phones, where they would cut their texts.
  field: { flex: 1, minWidth: 160 },
  role: { marginTop: 12 },
});
