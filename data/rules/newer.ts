/**
 * An empty object stands here, so this table holds no records.
 */
export default {};
