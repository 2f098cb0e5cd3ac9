const RULES = [/^.{12,}$/, /\p{Lu}/u, /\d/, /[!@#$%^&*.,?;:']/, /^\S(.*\S)?$/];

export const isPasswordSafe = (password: string) => RULES.every((rule) => rule.test(password));

export const UNSAFE_PASSWORD = "Hasło nie spełnia wymagań bezpieczeństwa. Prosimy o poprawienie hasła.";
