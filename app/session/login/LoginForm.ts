import { makeAutoObservable, runInAction } from "mobx";
import {
  currentPasswordValidationRules,
  emailValidationRules,
  type ValidationRules,
} from "app/components/fields/validationRules";

const RULES = { login: emailValidationRules, password: currentPasswordValidationRules };

export type LoginField = keyof typeof RULES;

const findMistake = (value: string, { required, validate = {} }: ValidationRules & { required: string }) => {
  if (!value) return required;
  const answers = Object.values(validate).map((check) => check(value));
  return answers.find((answer) => typeof answer === "string");
};

/** What is typed to sign in. The form library would weigh more than the rest of the first screen, so it does without. */
export class LoginForm {
  password = "";
  /** From the first attempt on, mistakes are told as they come and go. */
  isChecked = false;
  isSending = false;

  constructor(public login = "") {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  write(field: LoginField, text: string) {
    this[field] = text;
  }

  getMistake(field: LoginField) {
    return this.isChecked ? findMistake(this[field], RULES[field]) : undefined;
  }

  /** Answers the first field that has to be mended before anything is sent. */
  async submit(send: (login: string, password: string) => unknown) {
    this.isChecked = true;
    const mistaken = (["login", "password"] as const).find(this.getMistake);
    if (mistaken || this.isSending) return mistaken;
    this.isSending = true;
    try {
      await send(this.login.trim(), this.password.trim());
    } finally {
      runInAction(() => {
        this.isSending = false;
      });
    }
    return undefined;
  }

  reset() {
    this.login = "";
    this.password = "";
    this.isChecked = false;
  }
}
