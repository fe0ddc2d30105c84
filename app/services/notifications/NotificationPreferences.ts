export interface NotificationChannels {
  push?: boolean;
  email?: boolean;
}

export interface NotificationSubCategory {
  id: string | number;
  name: string;
  subTitle?: string;
  channels: NotificationChannels;
}

export interface NotificationCategory extends NotificationSubCategory {
  subCategories?: NotificationSubCategory[];
}

export interface NotificationPreferences {
  general: Required<NotificationChannels>;
  categories: NotificationCategory[];
}
