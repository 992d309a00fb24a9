export interface ImageMessages {}

export interface ImagePushes {}
