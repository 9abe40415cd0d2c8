import { Agenda } from '../agenda/Agenda';

/** Until there is a grid of hours, its view modes show the week as a list. */
export function Timeline() {
  return <Agenda isLoading={false} showAllEvents={false} />;
}
