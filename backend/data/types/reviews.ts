/** What a patient wrote on the public profile. */
export interface Review {
  id: number;
  doctorId: number;
  scheduleId: number;
  signature: string;
  comment: string;
  date: string;
  /** Stars, in halves. */
  rating: number;
  isReported: boolean;
  canBeAnswered: boolean;
  answer: { id: number; content: string; date: string; byClinic: boolean } | null;
}
