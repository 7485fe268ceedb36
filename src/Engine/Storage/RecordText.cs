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
    readonly record struct Copy(RecordType Type, ulong Hash, byte[] Text);

    /// <summary>In the order in which the writer meets them.</summary>
    readonly List<Copy> copies = [];
    int next;
    TextBuffer text = new(), old = new(), young = new();
    InFile inFile;

    /// <summary>What the file has of this record.</summary>
    enum InFile { Nothing, ThisText, OldText }

    public RecordText() { }

    public RecordText(ReadOnlySpan<byte> saved)
    {
        text.Add(saved);
        Saved();
    }

    public ReadOnlySpan<byte> Bytes => text.Written;

    public void Saved() => inFile = InFile.ThisText;

    /// <summary>The file has an earlier text: the pieces that differ are enough for it.</summary>
    public bool IsPatch => inFile == InFile.OldText;

    public TextPatches Patches => new(old.Written, text.Written);

    public void Patch(int start, int end, ReadOnlySpan<byte> piece)
    {
        young.Clear();
        young.Add(text.Written[..start]);
        young.Add(piece);
        young.Add(text.Written[^end..]);
        (text, young) = (young, text);
    }

    /// <summary>Tells whether the text is another one than before.</summary>
    public bool Write(object record)
    {
        next = 0;
        young.Clear();
        using (var json = new Utf8JsonWriter(young, RecordWriter.Options))
            new RecordWriter(json, RecordKind.Full, this).Value(RecordType.Of(record.GetType()), record);
        if (young.Written.SequenceEqual(text.Written)) return false;
        if (inFile == InFile.ThisText) (old, text, young, inFile) = (text, young, old, InFile.OldText);
        else (text, young) = (young, text);
        return true;
    }

    public override string ToString() => Encoding.UTF8.GetString(Bytes);

    public void Part(Utf8JsonWriter json, RecordType type, object value)
    {
        if (next == copies.Count) copies.Add(default);
        ref var copy = ref CollectionsMarshal.AsSpan(copies)[next++];
        var hash = RecordHash.Of(type, value, ticks: true);
        if (copy.Type != type || copy.Hash != hash) copy = new(type, hash, Text(type, value));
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
