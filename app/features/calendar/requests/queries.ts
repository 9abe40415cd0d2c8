import { gql, type TypedDocumentNode } from '@apollo/client';

export interface AgendaItem {
  type: string;
  id?: number;
  start?: string;
  end?: string;
  patient?: { firstName: string; lastName: string };
  service?: { name: string };
}

export const GET_SLOTS_AGENDA = gql`
  query getSlotsAgenda($input: SlotsAgendaInput!) {
    agenda(input: $input)
      @rest(type: "SlotsAgenda", path: "/api/slots-agenda/mobile", method: "POST") {
      dayIndexes
      items
      todayIndex
    }
  }
` as TypedDocumentNode<
  { agenda: { dayIndexes: number[]; items: AgendaItem[]; todayIndex: number } },
  {
    input: {
      from: string;
      to: string;
      doctorId: number;
      schedules: number[];
      onlyBusySlots: boolean;
    };
  }
>;
