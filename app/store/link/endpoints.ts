import {
  defaultEndpointUri,
  defaultMarketplaceEndpointUri,
  defaultPackageAppEndpointUri,
  defaultPatientRequestEndpointUri,
  defaultSSOEndpointUri,
  defaultStatsEndpointUri,
} from '../environment';
import { inTime } from './inTime';

type Data = Record<string, unknown>;

export interface RestEndpoint {
  uri: string;
  responseTransformer?: (response: Response) => Promise<unknown>;
}

export async function readJson(response: Response): Promise<unknown> {
  const text = await inTime(response.text());
  return text.trim() ? JSON.parse(text) : null;
}

/** What is no list is left to the link, which refuses it. */
const mapList = (answer: unknown, change: (entry: Data) => Data) =>
  Array.isArray(answer) ? answer.map(change) : answer;

const toBlock = ({ id, schedules, scheduleId, start, end, comments, doctorId }: Data) => ({
  // One block stands in several schedules, and each of them shows it as a row of its own.
  id: `${id}-${(schedules as unknown[] | undefined)?.[0] ?? ''}`,
  schedules,
  scheduleId,
  start,
  end,
  comments,
  doctorId,
});

const toTemplate = (template: Data) => ({
  ...template,
  id: template.id || `${template.type}-${template.viewName}`,
});

/** The app acts for whom the profile names: one that names nobody must not replace the last good one. */
function requireUser(answer: unknown) {
  if (!(answer as Data | null)?.id) throw new Error('The profile names no user');
  return answer;
}

export const RestEndpointMap: Record<string, RestEndpoint> = {
  sso: { uri: defaultSSOEndpointUri },
  profile: {
    uri: defaultEndpointUri,
    responseTransformer: async (response) => requireUser(await readJson(response)),
  },
  importContacts: {
    uri: defaultEndpointUri,
    responseTransformer: async (response) => ({ importedContacts: await readJson(response) }),
  },
  block: {
    uri: defaultEndpointUri,
    responseTransformer: async (response) => mapList(await readJson(response), toBlock),
  },
  stats: { uri: defaultStatsEndpointUri },
  templates: {
    uri: defaultEndpointUri,
    responseTransformer: async (response) => mapList(await readJson(response), toTemplate),
  },
  packageApp: { uri: defaultPackageAppEndpointUri },
  marketplace: { uri: defaultMarketplaceEndpointUri },
  patientRequest: {
    uri: defaultPatientRequestEndpointUri,
    responseTransformer: async (response) => ({ areRequestsEnabled: await readJson(response) }),
  },
};
