export enum CarouselHomeSlides {
  Home,
  Professional,
  MoodTracker,
}
