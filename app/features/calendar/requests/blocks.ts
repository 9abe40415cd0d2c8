import { gql, type TypedDocumentNode } from '@apollo/client';

/** A stretch of time that is blocked in one or more schedules. */
export interface BlockRequest {
  id?: number;
  comments?: string;
  allDay?: boolean;
  start: string;
  end: string;
  doctorId: number;
  schedules: number[];
}

export const CREATE_BLOCK_BACKGROUND = gql`
  mutation createBlockBackground($input: BlockRequest!) {
    createBlockBackground(input: $input)
      @rest(type: "CreateBlockBackground", path: "/api/blocks", method: "POST") {
      id
      allDay
      blockMedicalCenterId
      comments
      doctorFullName
      doctorId
      end
      relatedBlocks
      relatedSchedules
      start
    }
  }
` as TypedDocumentNode<
  { createBlockBackground: { id: number; start: string; end: string } | null },
  { input: BlockRequest }
>;

export const DELETE_BLOCK = gql`
  mutation deleteBlock($blockId: Int!) {
    deleteBlock(blockId: $blockId)
      @rest(type: "DeleteBlock", path: "/api/blocks/{args.blockId}", method: "DELETE") {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, { blockId: number }>;
