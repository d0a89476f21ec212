import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';

import { UITextInput } from '@/components/fields/UITextInput';
import { store, useStore, useStoreDispatch } from '@/store';
import { searchFirstPage } from '@/store/askForCars';
import { searchServices, type ServiceQuestion } from '@/store/askForServices';
import { updateSearchTermReq } from '@/store/search';
import { updateServiceSearchTermReq } from '@/store/servicesSearch';
import { Colors } from '@/theme';

import { logEvent, ScreenNames } from './analytics';

export interface SearchBoxProps extends ComponentProps<typeof UITextInput> {
  type?: 'cars' | 'services';
  /** What is asked for about services. */
  question?: ServiceQuestion;
  /** The analytics name of the screen that shows the field. */
  screen?: string;
  leftSearchIconSize?: number;
}

/** Searches on every change of its text; the list below redraws from the store. */
export function SearchBox({
  type,
  question = 'typed',
  screen,
  leftSearchIconSize = 25,
  ...field
}: SearchBoxProps) {
  const forServices = type === 'services';
  const carTerm = useStore((state) => state.search.searchTerm);
  const serviceTerm = useStore((state) => state.servicesSearch.searchTerm);
  const user = useStore((state) => state.user.user);
  const dispatch = useStoreDispatch();

  const searchServiceTerm = (searchTerm: string) => {
    dispatch(updateServiceSearchTermReq(searchTerm));
    searchServices(question);
  };

  const searchCars = (searchTerm: string) =>
    dispatch(updateSearchTermReq(searchTerm, () => searchFirstPage({ similar: true })));

  const change = (text: string) => {
    logEvent(forServices ? 'SEARCH_SERVICES' : 'SEARCH_CARS', screen, { search: text });
    if (forServices) searchServiceTerm(text);
    else searchCars(text);
    logEvent('search_box', ScreenNames.HOME_BUY_SCREEN, {
      searchTerm: text,
      from: 0,
      size: 10,
      seller_id: user?.userId ?? '',
      excludeSold: true,
      ...(!forServices && { bids: store.getState().search.filters.bids, visible: true }),
    });
  };

  return (
    <UITextInput
      icon={
        <Ionicons
          name="search"
          size={leftSearchIconSize}
          color={Colors.grey_light}
          style={{ marginLeft: 10 }}
        />
      }
      placeholderTextColor={Colors.grey_light}
      returnKeyType="search"
      {...field}
      value={forServices ? serviceTerm : carTerm}
      onChangeText={change}
    />
  );
}
