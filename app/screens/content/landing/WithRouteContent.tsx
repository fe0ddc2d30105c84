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

/** Draws a page for the content that the route names. If the store lacks it, `RootContentSwitch` loads it first. */
export function WithRouteContent({ Page }: { Page: ComponentType<{ content: LibraryContent }> }) {
  const params = useRouteParams<typeof CONTENT_LANDING>();
  const content = useAppSelector((state) => oneContentSelector(state, Number(params.contentId)), looksTheSame);
  const mustLoad = useIsFocused() && !content;

  useEffect(() => {
    if (mustLoad) NavigationService.replace(ROOT_CONTENT_SWITCH, params);
  }, [mustLoad, params]);

  // An open landing can get another content, which must not inherit the heart and the scroll position.
  return content ? <Page key={content.id} content={content} /> : <JourneyLoading />;
}

/** A landing shows only whether the content is completed, so other progress doesn't redraw it. The store has it all. */
function looksTheSame(former?: LibraryContent, latest?: LibraryContent): boolean {
  return former === latest || isEqual(former && withoutProgress(former), latest && withoutProgress(latest));
}

function withoutProgress({ completion, contents, ...fields }: LibraryContent) {
  return { fields, isCompleted: (completion?.maxPercentage ?? 0) >= 100, partIds: contents?.map(({ id }) => id) };
}
