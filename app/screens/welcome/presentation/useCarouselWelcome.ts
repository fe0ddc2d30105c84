import { createContext, useContext } from 'react';

interface CarouselWelcomeActions {
  onFinished?: () => void;
  onSkip?: () => void;
}

export const CarouselWelcomeContext = createContext<CarouselWelcomeActions>({});

export function useCarouselWelcome(): CarouselWelcomeActions {
  return useContext(CarouselWelcomeContext);
}
