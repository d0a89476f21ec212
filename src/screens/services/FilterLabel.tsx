/*
 * Shows the current search term as a single chip, and nothing while the term is empty. A press
 * empties the term in the store, which takes the chip away, and then searches again with the
 * question from the props.
 */
import { ChipRow } from '@/components/buttons/ChipRow';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { store, useStore } from '@/store';
import { searchServices, type ServiceQuestion } from '@/store/askForServices';
import { updateServiceSearchTermReq } from '@/store/servicesSearch';

const log = (event: string, extra: Record<string, unknown>) =>
  logEvent(`filter_services_${event}_mobile_click`, ScreenNames.SERVICES_HOME, extra);

/** The word that services are searched by; a press takes it back and asks anew. */
export function FilterLabel({ question }: { question: ServiceQuestion }) {
  const searchTerm = useStore((state) => state.servicesSearch.searchTerm);
  if (searchTerm === '') return null;

  const clear = () => {
    store.dispatch(updateServiceSearchTermReq(''));
    // searchTerm is still the value of this render, so the word that was removed is logged
    // although the store no longer has it.
    log('searchTerm', { searchTerm });
    log('save', { ...searchServices(question) });
  };
  return <ChipRow chips={[{ text: searchTerm, onPress: clear }]} />;
}
