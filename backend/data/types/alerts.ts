/**
 * Describes one alert; `params` can be null, so check before reading a key.
 */
export interface Alert {
  id: number;
  userId: number;
  triggerUserId: number;
  type: string;
  createdAt: string;
  readed: boolean;
  params: Record<string, unknown> | null;
}
