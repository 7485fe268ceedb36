using System.Runtime.InteropServices;
using System.Text;
using System.Text.Json;

namespace Engine;

/// <summary>
/// The text of a record that is written again and again. Parts that haven't changed are copied from last time, and
/// nothing is left for the garbage collector.
/// </summary>
sealed class RecordText
{
    readonly record struct Copy(RecordType Type, ulong Print, byte[] Text);

    /// <summary>In the order in which the writer meets them.</summary>
    readonly List<Copy> copies = [];
    int next;
    TextBuffer text = new(), old = new();
    InFile inFile;

    /// <summary>What the file has of this record.</summary>
    enum InFile { Other, ThisText, OldText }

    public RecordText() { }

    public RecordText(ReadOnlySpan<byte> saved)
    {
        text.Add(saved);
        Saved();
    }

    public ReadOnlySpan<byte> Bytes => text.Written;

    public void Saved() => inFile = InFile.ThisText;

    /// <summary>The file has the text from before: the pieces that differ are enough for it.</summary>
    public bool IsPatch => inFile == InFile.OldText;

    public TextPatches Patches => new(old.Written, text.Written);

    public void Patch(int start, int end, ReadOnlySpan<byte> piece)
    {
        (text, old) = (old, text);
        text.Clear();
        text.Add(old.Written[..start]);
        text.Add(piece);
        text.Add(old.Written[^end..]);
    }

    /// <summary>Tells whether the text is another one than before.</summary>
    public bool Write(object record)
    {
        var wasSaved = inFile == InFile.ThisText;
        inFile = InFile.Other;
        (text, old) = (old, text);
        text.Clear();
        next = 0;
        try
        {
            using var json = new Utf8JsonWriter(text, RecordWriter.Options);
            new RecordWriter(json, RecordKind.Full, this).Value(RecordType.Of(record.GetType()), record);
        }
        catch
        {
            (text, old) = (old, text);
            if (wasSaved) Saved();
            throw;
        }
        var changed = !text.Written.SequenceEqual(old.Written);
        if (wasSaved) inFile = changed ? InFile.OldText : InFile.ThisText;
        return changed;
    }

    public override string ToString() => Encoding.UTF8.GetString(Bytes);

    public void Part(Utf8JsonWriter json, RecordType type, object value)
    {
        if (next == copies.Count) copies.Add(default);
        ref var copy = ref CollectionsMarshal.AsSpan(copies)[next++];
        var print = RecordPrint.Of(type, value);
        if (copy.Type != type || copy.Print != print) copy = new(type, print, Text(type, value));
        json.WriteRawValue(copy.Text, skipInputValidation: true);
    }

    static byte[] Text(RecordType type, object value)
    {
        using var buffer = new TextBuffer();
        using (var json = new Utf8JsonWriter(buffer, RecordWriter.Options))
            new RecordWriter(json, RecordKind.Full).Value(type, value);
        return buffer.Written.ToArray();
    }
}
