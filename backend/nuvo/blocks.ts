/*
 * Serves a doctor's calendar blocks from call.data.blocks. Writes go through readBlock, which
 * checks the whole body before anything is stored, and blockFor reaches existing blocks, putting
 * the block's doctor through doctorFor first. GET and POST answer with blockRecord, which looks up
 * names and schedule records at that moment.
 */
import type { Block, Data } from '../data/types';
import type { Call } from '../http/call';
import { dateTime, fields, find, integer, integers } from '../http/checks';
import { badRequest } from '../http/refusal';
import type { Routes } from '../http/router';
import { doctorFor, newId, scheduleFor } from './access';
import { scheduleRecord } from './schedules';

function blockRecord(data: Data, block: Block) {
  return {
    ...block,
    blockMedicalCenterId: null,
    doctorFullName: data.doctors[block.doctorId]?.name ?? '',
    relatedBlocks: [],
    relatedSchedules: block.schedules.flatMap((id) => {
      // A block may list a schedule id that the data lacks; the empty array makes flatMap drop it.
      const schedule = data.schedules[id];
      return schedule ? [scheduleRecord(data, schedule)] : [];
    }),
  };
}

function readBlock(call: Call): Omit<Block, 'id'> {
  const body = fields(call.body, 'start', 'end', 'doctorId', 'schedules');
  const start = dateTime(body.start, 'start');
  const end = dateTime(body.end, 'end');
  if (end <= start) throw badRequest('The block must end after its start');
  const schedules = integers(body.schedules, 'schedules');
  if (!schedules.length) throw badRequest('Required: schedules');
  // The result is discarded, so this loop matters only for what scheduleFor throws.
  for (const id of schedules) scheduleFor(call, id);
  return {
    doctorId: doctorFor(call, integer(body.doctorId, 'doctorId')),
    schedules,
    start,
    end,
    allDay: body.allDay === true,
    comments: String(body.comments ?? ''),
  };
}

function blockFor(call: Call): Block {
  const block = find(call.data.blocks, call.params.id, 'Block');
  doctorFor(call, block.doctorId);
  return block;
}

export const blockRoutes: Routes = {
  'GET /api/blocks/{id}': (call) => blockRecord(call.data, blockFor(call)),
  'POST /api/blocks': (call) => {
    const block = { id: newId(call.data), ...readBlock(call) };
    call.data.blocks[block.id] = block;
    return blockRecord(call.data, block);
  },
  'PUT /api/blocks/{id}': (call) => {
    // Both arguments are evaluated before Object.assign writes, so a refused body leaves the
    // stored block as it was. readBlock returns no id, so the id stays.
    const block = Object.assign(blockFor(call), readBlock(call));
    return { id: block.id };
  },
  'DELETE /api/blocks/{id}': (call) => {
    delete call.data.blocks[blockFor(call).id];
  },
};
