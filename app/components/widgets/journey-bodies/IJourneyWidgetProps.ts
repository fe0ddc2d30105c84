import type { JourneyCardWidget, JourneyRedirectData } from 'app/services/journeys/JourneyCard';
import type { StyleProp, ViewStyle } from 'react-native';

export interface IJourneyBodyHandlers {
  /** A card's body only reports what a press asks for. The card around it carries that out. */
  onAction: (redirect: JourneyRedirectData) => void;
  /** Loads the journey again. Only inside a journey's tab. */
  refreshAll?: () => void;
}

export interface IJourneyWidgetProps<Data = object> extends JourneyCardWidget<Partial<Data>>, IJourneyBodyHandlers {
  boxStyle?: StyleProp<ViewStyle>;
  testID?: string;
}
