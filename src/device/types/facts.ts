export interface DeviceSpecs {
  cpuCount?: number;
  /** In megahertz. */
  cpuFrequency?: number;
  /** In bytes. */
  totalMemory?: number;
}
