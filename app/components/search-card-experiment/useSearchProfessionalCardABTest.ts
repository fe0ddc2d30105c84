import { useContext } from 'react';
import { SearchProfessionalCardContext, type SearchProfessionalCardValue } from './SearchProfessionalCardContext';

export function useSearchProfessionalCardABTest(): SearchProfessionalCardValue {
  const value = useContext(SearchProfessionalCardContext);
  if (!value) throw new Error('useSearchProfessionalCardABTest should be used inside a SearchProfessionalCardProvider');
  return value;
}
