/*
 * Finds the colours for an id in the list of colour schemas, and falls back to a grey set.
 */
import { useQuery } from '../hooks/queries';
import { type ColorSchema, GET_COLOR_SCHEMAS } from './queries';

export type { ColorSchema } from './queries';

type DrawingColors = Pick<ColorSchema, 'baseColor' | 'eventColor' | 'iconColor' | 'textColor'>;

/** For an id without a schema, and until the schemas are there. */
export const DEFAULT_COLOR_SCHEMA: DrawingColors = {
  baseColor: '#627282',
  eventColor: '#d0d5da',
  iconColor: '#313941',
  textColor: '#313941',
};

export const useGetColorSchemas = () => useQuery(GET_COLOR_SCHEMAS).data?.colorSchemas ?? undefined;

interface Lookup {
  id?: number | null;
  colorSchemas?: readonly ColorSchema[];
}

/**
 * The four drawing colours are there in any case; `name` and the others are undefined with the
 * default. A null id matches no schema, so it gets the default too.
 */
export const getColorSchemaById = ({
  id,
  colorSchemas,
}: Lookup): DrawingColors & Partial<ColorSchema> =>
  colorSchemas?.find((schema) => schema.id === id) ?? DEFAULT_COLOR_SCHEMA;

export const useGetColorSchema = (id?: number | null) =>
  getColorSchemaById({ id, colorSchemas: useGetColorSchemas() });
