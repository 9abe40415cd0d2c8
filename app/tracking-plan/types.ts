/** The analytics tools that an event is meant for. Only `ga` decides what this app sends. */
export interface TrackingTools {
  mp?: boolean;
  ga?: boolean;
  hs?: boolean;
  vwo?: boolean;
}

/** Documents a value that senders attach; nothing checks it. */
export interface TrackingPropertyDefinition {
  type: 'string' | 'number' | 'boolean' | 'object' | 'array' | (string & {});
  description?: string;
  values?: readonly (string | boolean)[];
  properties?: Record<string, TrackingPropertyDefinition>;
}

/** The action's name as sent, alone or with what is known about it. */
export type TrackingActionDefinition =
  | string
  | {
      name: string;
      properties?: Record<string, TrackingPropertyDefinition>;
      /** Without tools, the event goes to every tool. */
      tools?: TrackingTools;
    };

export interface TrackingCategoryDefinition {
  /** As sent; two categories may share one. */
  name: string;
  description?: string;
  actions: Record<string, TrackingActionDefinition>;
}

export interface TrackingEvent {
  category: string;
  action: string;
  tools?: TrackingTools;
}
