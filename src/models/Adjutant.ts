/** A general who serves a main general: he adds to one of his attributes and to the soldiers that he can lead. */
export class Adjutant {
  id = 0;
  nCityId = 0;
  name = '';
  /** His general type, under which `AdjutantDictModel` holds him. */
  type = 0;

  /** The main general he serves. */
  genId = 0;
  cityId = 0;
  /** His slot: 1 to 5 for force, wit, power, command and speed, 6 to 10 for the same once awakened. */
  propertyType = 0;
  /** What he last added to the attribute, and to the soldiers. */
  added = 0;
  addedArm = 0;
  /** What he would add to the attribute by our own reckoning. Only once that changes does it replace the server's word. */
  reckoned?: number;

  nArmtype = 0;
  nArmnum = 0;
  nPower = 0;
  nForces = 0;
  nWit = 0;
  nCommand = 0;
  nSpeed = 0;
  nLevel = 0;
}
