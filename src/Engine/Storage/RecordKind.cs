namespace Engine;

/// What a record's text does about members that aren't there.
public enum RecordKind
{
    /// Saves and server records: the plain constructor decides, and nothing is left missing.
    Full,

    /// Compact twins: zeros, empty texts and lists; a record stays missing.
    Short,

    /// Downloaded content: what the text lacks stays as the constructor left it. Also reads maps; is never written.
    Sent,
}
