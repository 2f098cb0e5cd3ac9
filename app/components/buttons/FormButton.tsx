import { Button, type ButtonProps } from "app/components/buttons/Button";

type FormButtonProps = Omit<ButtonProps, "preset" | "disabled"> & {
  /** Whether there is something to send, or to go on with. */
  isReady: boolean;
};

/** Ends a form or a step of one. It is pale until it can be pressed. */
export const FormButton = ({ isReady, isLoading, ...button }: FormButtonProps) => (
  <Button
    {...button}
    preset={isReady ? "secondary" : "secondaryDisabled"}
    disabled={!isReady || isLoading}
    isLoading={isLoading}
  />
);
