import { useIsFocused } from '@react-navigation/native';
import { NavigationService } from 'app/navigation/NavigationService';
import { type CONTENT_LANDING, ROOT_CONTENT_SWITCH } from 'app/navigation/routes/content';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { JourneyLoading } from 'app/screens/content/journey/JourneyLoading';
import type { LibraryContent } from 'app/services/content/LibraryContent';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { oneContentSelector } from 'app/store/library/librarySelectors';
import isEqual from 'fast-deep-equal';
import { type ComponentType, useEffect } from 'react';

/** Draws a page for the content that the route names. One that the store lacks is loaded first, by the switch. */
export function WithRouteContent({ Page }: { Page: ComponentType<{ content: LibraryContent }> }) {
  const params = useRouteParams<typeof CONTENT_LANDING>();
  const content = useAppSelector((state) => oneContentSelector(state, Number(params.contentId)), looksTheSame);
  const mustLoad = useIsFocused() && !content;

  useEffect(() => {
    if (mustLoad) NavigationService.replace(ROOT_CONTENT_SWITCH, params);
  }, [mustLoad, params]);

  // An open landing can be handed another content, which must not inherit its heart and its scroll.
  return content ? <Page key={content.id} content={content} /> : <JourneyLoading />;
}

/** A landing shows no progress but the trophy, and is not redrawn for it. Whoever needs it asks the store. */
function looksTheSame(former?: LibraryContent, latest?: LibraryContent): boolean {
  return former === latest || isEqual(former && withoutProgress(former), latest && withoutProgress(latest));
}

function withoutProgress({ completion, contents, ...fields }: LibraryContent) {
  return { fields, isCompleted: (completion?.maxPercentage ?? 0) >= 100, partIds: contents?.map(({ id }) => id) };
}
