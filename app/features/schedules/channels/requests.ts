/*
 * Defines the channel records of a schedule and the requests that read and replace their settings.
 * Both requests use the same REST path, with the schedule's id filled in from the arguments. The
 * read is marked as being about "schedules" and the update as changing them, which ties the two
 * together.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { CHANNEL_MAPPING_KEYS } from '@/core/appointmentStatus';
import { gql } from '@/store/document';
import type { Nullable } from '@/store/nullable';

/** The ways to hold a video call. */
export const VIDEO_CHANNELS: readonly number[] = [
  CHANNEL_MAPPING_KEYS.customVideo,
  CHANNEL_MAPPING_KEYS.pluginVideo,
  CHANNEL_MAPPING_KEYS.video,
];

export interface Channel
  extends Nullable<{
    channel: string;
    /** For the patients. */
    connectionInstructions: string;
    default: boolean;
    enabled: boolean;
  }> {
  /**
   * Kept outside Nullable, so channels can be matched by id without a null check.
   */
  channelId: number;
}

export interface ChannelFormProps {
  scheduleId: number;
  channels: readonly Channel[];
}

/**
 * Returns the first match, or undefined when the schedule has no such channel.
 */
export const findChannel = (channels: readonly Channel[], id: number) =>
  channels.find(({ channelId }) => channelId === id);

export interface ChannelChange {
  channelId: number;
  enabled: boolean;
  /**
   * Left out by the chat form, which has no instructions to send.
   */
  connectionInstructions?: string;
}

export const GET_CHANNELS_BY_SCHEDULE_ID = gql`
  query getChannels($id: Int!) {
    getChannels(id: $id)
      @rest(
        type: "[Channels]"
        path: "/api/VideoConsultation/schedule/{args.id}/CommunicationSettings"
        about: "schedules"
      ) {
      channel
      channelId
      connectionInstructions
      default
      enabled
    }
  }
` as TypedDocumentNode<{ getChannels: Channel[] | null }, { id: number }>;

/** The schedules tell which channels they offer, so they are asked for again. */
export const UPDATE_CHANNELS = gql`
  mutation UpdateChannels($input: channelsRequest!, $id: String!) {
    updateChannels(input: $input, id: $id)
      @rest(
        type: "ChannelsUpdate"
        path: "/api/VideoConsultation/schedule/{args.id}/CommunicationSettings"
        method: "PUT"
        changes: "schedules"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, { id: number; input: ChannelChange[] }>;
