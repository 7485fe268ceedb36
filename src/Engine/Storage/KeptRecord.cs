namespace Engine;

/// <summary>A living record, and how it was when it last became a text, or came from one.</summary>
sealed class KeptRecord(object record)
{
    readonly RecordType type = RecordType.Whole(record.GetType());
    ulong hash = Hash(RecordType.Whole(record.GetType()), record);

    public object Record => record;

    /// <summary>Tells each change once.</summary>
    public bool HasChanged()
    {
        var now = Hash(type, record);
        if (hash == now) return false;
        hash = now;
        return true;
    }

    static ulong Hash(RecordType type, object record)
    {
        try
        {
            return RecordHash.Of(type, record, ticks: false);
        }
        catch (ArgumentException)
        {
            return 0;   // a record that holds itself: who writes it will tell
        }
    }
}
