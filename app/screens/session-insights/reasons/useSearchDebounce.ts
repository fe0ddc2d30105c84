import { useEffect, useEffectEvent, useState } from 'react';
import { SessionInsightsATs } from '../SessionInsightsATs';
import { useDataSessionInsights } from '../SessionInsightsProvider';
import { filterTabRoutes, generateTabRoutes } from './tabRoutes';

const FILTER_PAUSE_MS = 200;
const TYPING_PAUSE_MS = 230;
const FEW_RESULTS = 5;

/** The tabs, narrowed by the search field at each pause in the typing. */
export function useSearchDebounce(onFewResults: () => void) {
  const { reasons, appointment } = useDataSessionInsights();
  const [keyword, setKeyword] = useState('');
  const [isTyping, setIsTyping] = useState(false);
  const [tabs, setTabs] = useState(() => ({ routes: generateTabRoutes(reasons), index: 0, appliedKeyword: '' }));

  function apply(text: string) {
    const filtered = filterTabRoutes(reasons, tabs.index, text);
    setTabs({ ...filtered, appliedKeyword: text });
    if (text && (filtered.routes[filtered.index]?.children.length ?? 0) < FEW_RESULTS) onFewResults();
  }

  const filter = useEffectEvent(apply);
  useEffect(() => {
    if (!keyword) return;
    const filtering = setTimeout(() => filter(keyword), FILTER_PAUSE_MS);
    const typing = setTimeout(() => setIsTyping(false), TYPING_PAUSE_MS);
    return () => {
      clearTimeout(filtering);
      clearTimeout(typing);
    };
  }, [keyword]);

  const reportNotFound = useEffectEvent(() => {
    if (!keyword || !reasons?.length || tabs.routes[0]?.children.length) return;
    const ids = { professionalId: appointment?.professionalId, sessionId: appointment?.id };
    SessionInsightsATs.reasonsSearchedWasNotFound({ keyword, ...ids });
  });
  useEffect(() => {
    if (!isTyping) reportNotFound();
  }, [tabs, isTyping]);

  function onChangeKeyword(text: string) {
    if (text === keyword) return;
    setKeyword(text);
    setIsTyping(text !== '');
    if (!text) apply('');
  }

  return {
    ...tabs,
    keyword,
    isTyping,
    onChangeKeyword,
    onClearSearch: () => onChangeKeyword(''),
    onIndexChange: (index: number) => setTabs((shown) => ({ ...shown, index })),
  };
}
