import { CarouselColors } from 'mobile-ui/colors/CarouselColors';
import { useScreenDimensions } from 'mobile-ui/responsive/useScreenDimensions';
import { Children, cloneElement, isValidElement, type ReactNode, useState } from 'react';
import { PaginationDots } from './PaginationDots';
import { type ISnapPagerProps, SnapPager } from './SnapPager';

/** What the carousel adds to the props of each slide. */
export interface ICarouselSlideProps {
  index?: number;
  currentIndex?: number;
  itemWidth?: number;
}

interface ICarouselProps extends Partial<Omit<ISnapPagerProps, 'slides' | 'currentIndex'>> {
  children: ReactNode;
  dotColor?: string;
  inactiveDotColor?: string;
  paginationDotsEnabled?: boolean;
  /** Stands under the dots, and is hidden with them. */
  afterPaginationDotsChildren?: ReactNode;
}

/** Slides to swipe through, each as wide as the screen unless told otherwise, over a row of dots. */
export function Carousel({
  children,
  dotColor = CarouselColors.Dot,
  inactiveDotColor = CarouselColors.InactiveDot,
  paginationDotsEnabled = true,
  afterPaginationDotsChildren,
  onSnapToItem,
  ...pagerProps
}: ICarouselProps) {
  const { width } = useScreenDimensions();
  const [currentIndex, setCurrentIndex] = useState(0);
  const itemWidth = pagerProps.itemWidth ?? width;

  const slides = Children.toArray(children)
    .filter(isValidElement<ICarouselSlideProps>)
    // biome-ignore lint/suspicious/noArrayIndexKey: a slide is known by its place.
    .map((slide, index) => cloneElement(slide, { key: `slide-${index}`, itemWidth, currentIndex, index }));

  return (
    <>
      <SnapPager
        {...pagerProps}
        slides={slides}
        currentIndex={currentIndex}
        itemWidth={itemWidth}
        sliderWidth={pagerProps.sliderWidth ?? width}
        onSnapToItem={(index) => {
          setCurrentIndex(index);
          onSnapToItem?.(index);
        }}
      />
      {paginationDotsEnabled && (
        <>
          <PaginationDots count={slides.length} {...{ currentIndex, dotColor, inactiveDotColor }} />
          {afterPaginationDotsChildren}
        </>
      )}
    </>
  );
}
