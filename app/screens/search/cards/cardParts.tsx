import { FavoriteProfessional } from 'app/components/professional/bookmark/FavoriteProfessional';
import type { ICardProps } from './ICardProps';

export function CardHeart({ card, testID }: { card: ICardProps; testID?: string }) {
  const { data, isLoadingBookmark, toggleBookmark } = card;
  return (
    <FavoriteProfessional
      // A recycled heart would play its animation for another professional.
      key={data.id}
      professionalId={data.id}
      isFavorite={data.bookmarked}
      isLocked={isLoadingBookmark}
      toggle={() => toggleBookmark(data)}
      testID={testID}
    />
  );
}
