import { api } from "app/api/api";
import { asIs, change, each, get, reading } from "app/api/calls";
import type { ChangeOutcome } from "app/api/results";
import type {
  ExposureSection,
  OccupationalReferral,
  OccupationalReferralForm,
  OccupationalVisitOption,
} from "app/core/entities/occupational";

const PATH = "/OccupationalMedicine";

type ListBody<Item> = { results?: Item[]; error?: boolean };

/** A refusal comes with any status. */
const readList = <Dto, Item>(read: (record: Dto) => Item) =>
  reading({} as ListBody<Dto>, ({ results = [], error }) => {
    if (error) throw new Error("bad-data");
    return each(read)(results);
  });

/** Who isn't refused is confirmed, if only without a name. */
const readEmployer = reading({} as { employer?: { name?: string } }, ({ employer }) => ({ name: employer?.name }));

/** Nobody can tick what has no name. */
const toSection = ({ title = "", data = [] }: Partial<ExposureSection>): ExposureSection => ({
  title,
  data: data.filter(({ name }) => name),
});

type Schedule = OccupationalVisitOption["schedules"][number];
type VisitOptionRecord = Omit<OccupationalVisitOption, "schedules"> & { schedules: Partial<Schedule>[] };

const toVisitOption = ({ schedules, ...visit }: VisitOptionRecord): OccupationalVisitOption => ({
  ...visit,
  schedules: schedules.map(({ name = "", time = visit.slotStart, personnel = {}, price }) => ({
    name,
    time,
    personnel,
    price,
  })),
});

export const occupationalReferralApi = {
  validateEmployerByNip: (nip: string) =>
    change.post(api.mainClient, `${PATH}/Employer/Validate`, { nip }, readEmployer),
  getExposures: () => get(api.mainClient, `${PATH}/Dictionaries/Exposures`, readList(toSection)),
  getReferrals: () => get(api.mainClient, `${PATH}/Referrals`, readList(asIs<OccupationalReferral>)),
  /** An answer without the new referral's number is a refusal. */
  createReferral: async (form: OccupationalReferralForm): Promise<ChangeOutcome<{ id: number }>> => {
    const outcome = await change.post(
      api.mainClient,
      `${PATH}/Referrals`,
      form,
      asIs<{ id?: number; message?: string }>,
    );
    if (outcome.kind !== "done") return outcome;
    const { id, message } = outcome.data;
    return id === undefined ? { kind: "refused", message } : { kind: "done", data: { id } };
  },
  getScheduler: (query: object) => change.get(api.mainClient, `${PATH}/GetScheduler`, readList(toVisitOption), query),
  createOccupationalReferralBooking: (booking: { referralId: number; uuid: string }) =>
    change.post(api.mainClient, `${PATH}/Bookings`, booking),
};
