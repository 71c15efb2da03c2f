/** What a workshop of the town takes and makes, in groups; the material at a place of a group makes the product at the same place. */
export interface Maker {
  mainPropArr: readonly (readonly number[])[];
  /** None where only the server knows what comes out. */
  mainPropArr1?: readonly (readonly number[])[];
}

/** A maker is known by the sub-kind of the items that it takes. */
export const SKILL_MAKER = 3;
export const SECRET_MAKER = 5;
export const PET_MAKER = 16;

export const makers: Readonly<Record<number, Maker | undefined>> = {
  [PET_MAKER]: {
    mainPropArr: [[7522, 7521, 7507, 7506, 7505, 7504, 7503, 7502, 7501], [7524, 7512, 7511, 7510, 7509, 7508, 7519], [7514, 7513], [7520, 7518, 7517, 7516], []],
    mainPropArr1: [[7523, 7522, 7521, 7507, 7506, 7505, 7504, 7503, 7502], [7525, 7524, 7512, 7511, 7510, 7509, 7508], [7515, 7514], [7526, 7520, 7518, 7517], []],
  },
  [SKILL_MAKER]: {
    mainPropArr: [
      [7003, 7005], [7007, 7008, 7009, 7010, 7011, 7012, 7043, 7044, 7045, 7046, 7058, 7059], [7013, 7014, 7015, 7016, 7017, 7063, 7064],
      [7018, 7019, 7020, 7021, 7022, 7047, 7048, 7049, 7061], [7031, 7032, 7033, 7034, 7035, 7036, 7055],
    ],
    mainPropArr1: [
      [7071, 7006], [7008, 7009, 7010, 7011, 7012, 7043, 7044, 7045, 7046, 7058, 7059, 7060], [7014, 7015, 7016, 7017, 7063, 7064, 7065],
      [7019, 7020, 7021, 7022, 7047, 7048, 7049, 7061, 7062], [7032, 7033, 7034, 7035, 7036, 7055, 7056],
    ],
  },
  [SECRET_MAKER]: { mainPropArr: [1, 2, 3, 4, 5].map((kind) => [994, 995, 996, 997, 998, 999].map((grade) => 1000 * kind + grade)) },
};
