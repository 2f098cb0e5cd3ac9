import type { ValueOf } from "app/core/enums";

export const DocumentMediaType = {
  DOCX: "application/vnd.openxmlformats-officedocument.wordprocessingml.document",
  IMAGE_JPEG: "image/jpeg",
  IMAGE_JPG: "image/jpg",
  PDF: "application/pdf",
  PNG: "image/png",
} as const;
export type DocumentMediaType = ValueOf<typeof DocumentMediaType>;

export const SaveFileType = {
  DECLARATION: "declaration",
  PRESCRIPTION: "prescription",
  REFERRAL: "referral",
  SURVEY_PDF: "survey_pdf",
  TEST_RESULT_IMAGE: "test_results_image",
  TEST_RESULT_PDF: "test_results_pdf",
} as const;
export type SaveFileType = ValueOf<typeof SaveFileType>;

export type DocumentFile = {
  /** The file's name, with or without an extension. */
  fileId: string;
  /** Absent where neither the record nor its content tells. */
  mediaType?: DocumentMediaType;
  /** Absent or empty while the content is only reachable by `url`. */
  b64Content?: string;
  /** A data address of the content, or the address to download it from. */
  url: string;
};

/** Where a document comes from. */
export type DocumentSource = "surveyAnswers" | "dermaAnalysis" | "patientUploaded" | "invoice";

export type MyDocumentRecord = {
  id: number;
  customDocumentType: DocumentSource;
  /** Tells it apart from those of other sources, which may have the same ids. */
  key: string;
  user: { id?: number };
  name: string;
  date: string;
  deleteAvailable?: boolean;
  /** Only the patient's own files can be shared. */
  sharedWithDoctor?: boolean;
  /** Where the document leads, such as to a doctor who can explain it. */
  buttons?: { id: number; name: string; link: string }[];
};

/** Whether a photo of the skin may be sent for a person. */
export type DermaAnalysisEligibility = {
  isEligible: boolean;
  /** An HTML fragment that says what is missing. */
  message?: string;
  /** Of the button that orders what is missing. */
  buttonText?: string;
  bookingServiceId: number;
  userId: number;
};
