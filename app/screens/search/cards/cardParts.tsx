import { FavoriteProfessional } from 'app/components/professional/bookmark/FavoriteProfessional';
import type { ICardProps } from './ICardProps';

export function CardHeart({ card, testID }: { card: ICardProps; testID?: string }) {
  const { data, isLoadingBookmark, toggleBookmark } = card;
  return (
    <FavoriteProfessional
      // Recycled, it would play its animation for somebody else.
      key={data.id}
      professionalId={data.id}
      isFavorite={data.bookmarked}
      isLocked={isLoadingBookmark}
      toggle={() => toggleBookmark(data)}
      testID={testID}
    />
  );
}
