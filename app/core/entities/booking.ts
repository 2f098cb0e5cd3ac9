import type { Contract, VisitFacility } from "app/core/entities/search";
import type {
  ArchivalType,
  BookingPaymentMethod,
  BookingStatus,
  ChoosenPaymentMethod,
  PaymentStatus,
  ServiceGroup,
  ServiceMethodsValue,
} from "app/core/enums";
import type { ToldRoute } from "app/core/navigation/RouteParams";

export type BookedPersonnel = {
  id?: number;
  degree?: string;
  firstName?: string;
  lastName?: string;
  photo?: string;
};

export type BookedService = {
  id: number;
  /** How to prepare for the visit; may hold HTML. */
  info?: string;
  name: string;
  price?: number;
  isActive?: boolean;
  serviceMethod?: ServiceMethodsValue;
  serviceGroup?: ServiceGroup;
  description?: string;
};

/** Only what every visit has is certain: some lack a payer, a doctor or a phone number, and keep their place. */
export type Booking = {
  id: number;
  bookingStatus: BookingStatus;
  archivalType?: ArchivalType;
  startTime: string;
  endTime: string;
  bookingTime: string;
  /** Minutes; none means the usual reservation time, 0 a reservation that never ends. */
  autoCancelTime?: number;
  /** Nobody has paid for it in time. Only the backend can tell, as it may have been paid for elsewhere. */
  isExpired?: boolean;
  onlinePayStatus?: PaymentStatus;
  paymentMethod: BookingPaymentMethod;
  choosenPaymentMethod?: ChoosenPaymentMethod;
  linkToPay?: string;
  phoneToContact?: string;
  consultingRoom?: string;
  /** The patient has confirmed the arrival. */
  present?: boolean;
  /** The arrival is confirmed at the reception only. */
  markPresenceBlocked?: boolean;
  survey?: {
    url: string;
    answerId?: number | string;
    showMinutesBeforeStartTime?: number;
    buttonName?: string;
  };
  services: (BookedService & { time?: string; personnel?: BookedPersonnel })[];
  /** The first of `services`, with the price of them all. */
  service: BookedService;
  /** Nobody for a blood test, say. */
  personnel: BookedPersonnel & { title: string };
  facility?: VisitFacility;
  subClinic: { id?: number };
  contract: Partial<Contract>;
  /** The account that the visit is for. */
  person: { id?: number };
};

export type NewBookingRequest = {
  /** Absent when no payer is known. */
  contractId?: number;
  subClinicId: number;
  startTime: string;
  endTime: string;
  referral: "";
  /** Only for a child's account. */
  userId?: number;
  phoneToContact?: string;
  serviceId: number;
  serviceMethod?: ServiceMethodsValue;
  serviceGroup?: ServiceGroup;
  personnelId?: number;
  /** Only when the visit is booked from an internal referral. */
  referralInternalId?: number;
};

/** The slot to which a visit is moved. */
export type ChangeBookingRequest = Pick<
  NewBookingRequest,
  "startTime" | "endTime" | "subClinicId" | "serviceId" | "personnelId" | "phoneToContact"
>;

/** Where and when somebody is seen, or nobody else any more. */
export type TakenSlot = Pick<NewBookingRequest, "startTime" | "subClinicId" | "personnelId">;

/** Nine texts; a company's invoice is known by its `nip` and `name`. */
export type InvoiceData = {
  nip: string;
  name: string;
  street: string;
  propertyNumber: string;
  apartmentNumber?: string;
  city: string;
  postal: string;
  firstName: string;
  lastName: string;
};

/** What the backend needs before a visit is paid. */
export type InvoiceUpdateRequest = {
  startTime: string;
  endTime: string;
  id: number;
  subClinicId?: number;
  phoneToContact?: string;
  /** The backend spells it so. */
  pamentMethod: BookingPaymentMethod;
  invoice: InvoiceData;
  serviceId: number;
  personnelId?: number;
};

/** A company as the register knows it. */
export type CompanyData = {
  nip: string;
  name: string;
  street?: string;
  propertyNumber?: string;
  apartmentNumber?: string;
  city: string;
  zipCode: string;
};

/** Whether the doctor has to see the patient before a talk from afar. */
export type InPersonRequirement = {
  isRequiredInPerson: boolean;
  message?: string;
  /** Books all the same. */
  confirmButtonText?: string;
  /** Leads to what should be booked first. */
  switchButtonText?: string;
  navigation?: ToldRoute;
};

export type CancelBookingModalData = {
  booking: Booking;
  isPaid: boolean;
  isTooLateForRefund: boolean;
  isBookingServiceFree: boolean;
  hintText: string | false;
  onPressYes: () => void;
};
