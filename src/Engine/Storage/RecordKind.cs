namespace Engine;

/// <summary>What a record's text does about members that aren't there.</summary>
public enum RecordKind
{
    /// <summary>Saves and server records: the plain constructor decides, and nothing is left missing.</summary>
    Full,

    /// <summary>Compact twins: zeros, empty texts and lists; a record stays missing.</summary>
    Short,

    /// <summary>Downloaded content: what the text lacks stays as the constructor left it. Also reads maps; is never written.</summary>
    Sent,
}
