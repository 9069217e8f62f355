/** How scenes mark the nodes that show one of the level's pictures. */
export const SysDefine = {
  /** The rest of the node's name is the picture's. */
  SYS_REMOTE_RES_NODE_PREFIX: '#',
  /** The same, for a picture that several nodes share. */
  SYS_REMOTE_RES_REPEAT_NODE_PREFIX: '$',
  /** One of these is dropped before a handler is looked up by a node's name. */
  SYS_REMOTE_RES_NODE_PREFIX_LIST: ['#', '$'],
} as const;
