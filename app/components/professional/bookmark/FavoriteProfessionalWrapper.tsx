import { checkProfessionalBookmark } from './checkProfessionalBookmark';
import { FavoriteProfessional, type IFavoriteProfessionalProps } from './FavoriteProfessional';
import { type BookmarkableProfessional, useProfessionalBookmark } from './useProfessionalBookmark';

interface IFavoriteProfessionalWrapperProps
  extends Pick<IFavoriteProfessionalProps, 'origin' | 'trackerParams' | 'testID'> {
  data: BookmarkableProfessional;
}

/** A heart that bookmarks its professional by itself. It shows what the store holds, and loads nothing. */
export function FavoriteProfessionalWrapper({
  data: professional,
  testID = 'FavoriteProfessionalWrapper',
  ...heartProps
}: IFavoriteProfessionalWrapperProps) {
  const { data: bookmarks, isLoading, toggle } = useProfessionalBookmark();
  return (
    <FavoriteProfessional
      {...heartProps}
      testID={testID}
      professionalId={professional.id}
      isFavorite={checkProfessionalBookmark(professional, bookmarks)}
      isLocked={isLoading}
      toggle={() => toggle(professional)}
    />
  );
}
