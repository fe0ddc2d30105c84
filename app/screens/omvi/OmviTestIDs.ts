const Name = 'OmviTestIDs';

export const OmviTestIDs = {
  Name,
  NavbarOmvi: `${Name}-NavbarOmvi`,
  Wrapper: `${Name}-Wrapper`,
  Presentation: `${Name}-Presentation`,
  TypeForm: `${Name}-TypeForm`,
  WrapperTypeForm: `${Name}-WrapperTypeForm`,
  Loading: `${Name}-Loading`,
  ContentResultOverview: `${Name}-ContentResultOverview`,
  ResultOverview: `${Name}-ResultOverview`,
  ResultEmojiOverview: `${Name}-ResultEmojiOverview`,
  ResultResumeOverview: `${Name}-ResultResumeOverview`,
  ResultContainer: `${Name}-ResultContainer`,
  FacetCarousel: `${Name}-FacetCarousel`,
  FacetCard: `${Name}-FacetCard`,
  TabBar: `${Name}-TabBar`,
  TabScene: `${Name}-TabScene`,
  TabBarButton: `${Name}-TabBarButton`,
  LineChart: `${Name}-LineChart`,
} as const;
