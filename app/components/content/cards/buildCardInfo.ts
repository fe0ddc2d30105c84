import type { LibraryContent } from 'app/services/content/LibraryContent';
import type { IContentCardProps } from './ContentCard';
import { extractTimeLabel } from './extractTimeLabel';

export function buildCardInfo(content: LibraryContent): IContentCardProps {
  const { title, duration, completion } = content;
  return {
    title,
    accessibilityLabel: title,
    icon: content.customIcon || content.type || undefined,
    imageUrl: content.portraitCover || content.landscapeCover,
    time: duration ? extractTimeLabel(duration) : undefined,
    // Once begun, the bar shows where the user is now, not the furthest point reached.
    completion: completion?.maxPercentage ? completion.currentPercentage : undefined,
  };
}
