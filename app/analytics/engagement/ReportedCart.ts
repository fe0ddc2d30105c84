/** What the engagement service is told of a checkout cart. */
export interface ReportedCart {
  currency?: string | null;
  source?: string | null;
  items: { appointment?: ReportedAppointment | null; plan?: ReportedPlan | null };
  summary?: { totalClientCharge?: { value?: number | null } | null } | null;
  products?: { data?: { selected?: boolean | null; title?: string; type?: string | null }[] | null } | null;
}

interface ReportedAppointment {
  id: string | number;
  price: number;
  day: string | Date;
  createdAt: string | Date;
  duration?: number;
  isOnlinePayment?: boolean;
  professionalAddress?: unknown;
  professional: {
    id: string | number;
    displayName: string;
    mainType?: string;
    imageUrl?: string | null;
    slug?: string | null;
  };
}

interface ReportedPlan {
  id: string | number;
  name?: string | null;
  imageUrl?: string | null;
  price?: number | null;
}
