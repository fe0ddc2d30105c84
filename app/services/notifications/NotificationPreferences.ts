export interface NotificationChannels {
  push?: boolean;
  email?: boolean;
}

export interface NotificationSubCategory {
  id: string | number;
  name: string;
  subTitle?: string | null;
  channels: NotificationChannels;
}

export interface NotificationCategory extends NotificationSubCategory {
  subCategories?: NotificationSubCategory[] | null;
}

export interface NotificationPreferences {
  general: Required<NotificationChannels>;
  categories: NotificationCategory[];
}
