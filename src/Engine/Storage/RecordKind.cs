namespace Engine;

/// <summary>What a record's text does about members that aren't there.</summary>
public enum RecordKind
{
    /// <summary>Saves and server records: the plain constructor decides, and nothing is left missing.</summary>
    Full,

    /// <summary>What travels to another computer: members by their names in <see cref="ShortAttribute"/>. All else is as in `Full`.</summary>
    Short,

    /// <summary>Downloaded content: what the text lacks stays as the constructor left it. Also reads maps; is never written.</summary>
    Sent,
}
