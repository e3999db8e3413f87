import { useCallback, useState } from 'react';
import { searchItems } from '@/api/searchItems';
import { usePagedList } from '@/api/usePagedList';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { AddItemFlow } from '../addItem';
import { sendFlowEvent, setFlow } from '../addItemFlow';

/** The search by words: the text being typed, and the results for the text last sent. */
export function useTextSearch(flow?: string) {
  const [query, setText] = useState('');
  const [sent, setSent] = useState({ query: '' });
  const load = useCallback(
    async (offset: number, signal: AbortSignal) => ({ items: await searchItems({ ...sent, offset, signal }) }),
    [sent],
  );
  const results = usePagedList(sent.query ? load : null);

  function setQuery(text: string) {
    setText(text);
    setFlow(text ? (flow ?? AddItemFlow.textSearch) : null);
    if (!text) setSent({ query: '' });
  }
  function searchQuery() {
    const words = query.trim();
    if (words) sendFlowEvent(AnalyticsEventsEnum.wardrobeAddItemTextSearch, { searched_text: words });
    setSent({ query: words });
  }
  return { query, setQuery, searchQuery, results, isSearched: Boolean(sent.query) };
}
