export interface ReviewAnswer {
  content: string;
  author_name: string | null;
  author_photo_src: string | null;
  can_be_deleted: boolean;
  opinion_answer_id: number;
}

/** What a patient has written of a doctor. */
export interface Review {
  id: number;
  comment: string | null;
  opinion_date: string | null;
  opinion_answer: ReviewAnswer | null;
  is_reported: boolean;
  signature_data: { signature: string | null } | null;
  can_be_answered: boolean;
  /** Of doctors' reviews alone; halves count. */
  opinion_rating?: number | null;
}

export interface ReviewsPage {
  /** From 1. */
  page: number;
  pages: number;
  _items: Review[];
}

export interface ReviewFilters {
  addressIds?: number[];
  answered?: boolean;
  /** Of a clinic's reviews: the doctor whom the user acts for. */
  doctorIds?: string;
}

/** Filters each list of reviews; the first page is 1. */
export interface ReviewsRequest {
  page: number;
  limit: number;
  filters: ReviewFilters;
}

export interface ReviewAddress {
  id: number;
  name: string | null;
  street: string | null;
  city: string | null;
  is_online_only: boolean;
}
