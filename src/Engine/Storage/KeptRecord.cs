namespace Engine;

/// <summary>A living record, and how it was when it last became a text.</summary>
sealed class KeptRecord(object record)
{
    readonly RecordType type = RecordType.Of(record.GetType());
    ulong? print;

    public object Record => record;

    /// <summary>Tells each change once.</summary>
    public bool HasChanged()
    {
        var now = Print();
        if (print == now) return false;
        print = now;
        return true;
    }

    ulong Print()
    {
        try
        {
            return RecordPrint.Of(type, record);
        }
        catch (ArgumentException)
        {
            return 0;   // a record that holds itself: who writes it will tell
        }
    }
}
