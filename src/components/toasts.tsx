export const successToast = (text1?: string, text2?: string) => console.log(text1, text2);
export const errorToast = (text1?: string, text2?: string) => console.log(text1, text2);
