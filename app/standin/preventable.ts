/** An event whose ordinary effect a listener can prevent. */
export const preventable = <Details extends object>(details?: Details) => ({
  ...(details as Details),
  defaultPrevented: false,
  preventDefault() {
    this.defaultPrevented = true;
  },
});
