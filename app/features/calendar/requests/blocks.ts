import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '@/store/document';
import type { Nullable } from '@/store/nullable';

/** A stretch of time that is blocked in one or more schedules. */
export interface BlockRequest {
  /**
   * Left out for a new block; a change also passes the id as a variable of its own, for the path.
   */
  id?: number;
  comments?: string;
  allDay?: boolean;
  start: string;
  end: string;
  doctorId: number;
  schedules: number[];
}

/**
 * Everything but `id` may be null, so readers must cope with a block that has no times or
 * schedules.
 */
export interface Block
  extends Nullable<{
    allDay: boolean;
    blockMedicalCenterId: number;
    comments: string;
    doctorFullName: string;
    doctorId: number;
    start: string;
    end: string;
    relatedBlocks: unknown[];
    relatedSchedules: unknown[];
    /** The ids of those that it covers. */
    schedules: number[];
  }> {
  id: number;
}

export const GET_BLOCK = gql`
  query getBlock($id: Int!) {
    block(id: $id) @rest(type: "Block", path: "/api/blocks/{args.id}", about: "visits") {
      id
      allDay
      blockMedicalCenterId
      comments
      doctorFullName
      doctorId
      start
      end
      relatedBlocks
      relatedSchedules
      schedules
    }
  }
` as TypedDocumentNode<{ block: Block | null }, { id: number }>;

/**
 * `schedules` is not selected here, so the answer doesn't tell which ones the new block covers.
 */
export const CREATE_BLOCK_BACKGROUND = gql`
  mutation createBlockBackground($input: BlockRequest!) {
    createBlockBackground(input: $input)
      @rest(
        type: "CreateBlockBackground"
        path: "/api/blocks"
        method: "POST"
        changes: "visits schedules"
      ) {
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

/**
 * Only the id comes back under the type "Block"; the changed times are not part of this answer.
 */
export const MODIFY_BLOCK = gql`
  mutation modifyBlock($id: Int!, $input: BlockRequest!) {
    modifyBlock(id: $id, input: $input)
      @rest(
        type: "Block"
        path: "/api/blocks/{args.id}"
        method: "PUT"
        changes: "visits schedules"
      ) {
      id
    }
  }
` as TypedDocumentNode<{ modifyBlock: { id: number } | null }, { id: number; input: BlockRequest }>;

/**
 * A GraphQL selection can't be empty, hence `NoResponse`; the result is `unknown`, so callers
 * can't read fields from it.
 */
export const DELETE_BLOCK = gql`
  mutation deleteBlock($blockId: Int!) {
    deleteBlock(blockId: $blockId)
      @rest(
        type: "DeleteBlock"
        path: "/api/blocks/{args.blockId}"
        method: "DELETE"
        changes: "visits schedules"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, { blockId: number }>;
