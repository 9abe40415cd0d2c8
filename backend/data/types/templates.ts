/** A text of one's own: a template (type 0), or what replaces one of the platform's messages. */
export interface Template {
  id: number;
  userId: number;
  type: number;
  title: string;
  customText: string;
  useCustomText: boolean;
}
