/*
 * Describes what a push notification carries; any member may be absent.
 */
import type { NotificationsType } from "app/core/enums";

export type PushNotificationData = {
  type?: NotificationsType;
  title?: string;
  description?: string;
  date?: string;
  person?: string;
  location?: string;
  secondDescription?: string;
};
