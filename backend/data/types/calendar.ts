/**
 * Describes three kinds of calendar entry: a block can cover several schedules, a holiday has just
 * one, and a reminder belongs to a doctor and may name a patient.
 */
export interface Block {
  id: number;
  doctorId: number;
  schedules: number[];
  start: string;
  end: string;
  allDay: boolean;
  comments: string;
}

export interface Holiday {
  id: string;
  scheduleId: number;
  name: string;
  comments: string;
  start: string;
  end: string;
}

export interface Reminder {
  id: number;
  doctorId: number;
  start: string;
  title: string;
  description: string;
  patientId: number | null;
  allDay: boolean;
  done: boolean;
}
