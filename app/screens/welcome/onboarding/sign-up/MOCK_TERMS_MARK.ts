/** Holds the place of the operator's own terms and privacy policy. No page of the sign-up opens it yet. */
export const MOCK_TERMS_MARK = `### **Termos e condições de uso**

Este é um texto provisório, sem valor legal. Os termos em vigor estão no site do Velmori.

### **Política de privacidade**

Este é um texto provisório, sem valor legal. A política em vigor está no site do Velmori.`;
