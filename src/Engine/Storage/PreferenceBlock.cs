using System.Buffers.Binary;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

namespace Engine;

/// Entries that belong together: their length, a checksum, then key, kind and value of each.
sealed class PreferenceBlock
{
    const int HeadSize = 8;

    enum Kind : byte { Gone, Text, Whole, Real, Record, Patch }

    readonly MemoryStream stream = new();
    readonly BinaryWriter writer;

    public PreferenceBlock() => writer = new BinaryWriter(stream, Encoding.UTF8);

    /// The entries under these keys as they are now. Records leave out what the file has already, unless it must have all.
    /// Holds until the next call.
    public ReadOnlySpan<byte> Of(Dictionary<string, object> values, IReadOnlyCollection<string> keys, bool all)
    {
        stream.SetLength(HeadSize);
        stream.Position = HeadSize;
        foreach (var key in keys) Write(key, values.GetValueOrDefault(key), all);
        var bytes = stream.GetBuffer().AsSpan(0, (int)stream.Length);
        BinaryPrimitives.WriteInt32LittleEndian(bytes, bytes.Length - HeadSize);
        BinaryPrimitives.WriteUInt32LittleEndian(bytes[4..], Checksum(bytes[HeadSize..]));
        return bytes;
    }

    /// Takes the entries of the block that starts here and tells its size; 0 when it isn't whole.
    public static int Read(byte[] bytes, int start, Dictionary<string, object> values)
    {
        var rest = bytes.AsSpan(start);
        if (rest.Length < HeadSize) return 0;
        var length = BinaryPrimitives.ReadInt32LittleEndian(rest);
        if (length < 0 || length > rest.Length - HeadSize) return 0;
        if (Checksum(rest.Slice(HeadSize, length)) != BinaryPrimitives.ReadUInt32LittleEndian(rest[4..])) return 0;

        using var reader = new BinaryReader(new MemoryStream(bytes, start + HeadSize, length), Encoding.UTF8);
        while (reader.BaseStream.Position < length) Read(reader, values);
        return HeadSize + length;
    }

    void Write(string key, object? value, bool all)
    {
        writer.Write(key);
        switch (value)
        {
            case string text: writer.Write((byte)Kind.Text); writer.Write(text); break;
            case RecordText record when !all && record.HasPatch(out var start, out var end):
                writer.Write((byte)Kind.Patch);
                writer.Write(start);
                writer.Write(end);
                Write(record.Bytes[start..^end]);
                break;
            case RecordText record: writer.Write((byte)Kind.Record); Write(record.Bytes); break;
            case int whole: writer.Write((byte)Kind.Whole); writer.Write(whole); break;
            case float real: writer.Write((byte)Kind.Real); writer.Write(real); break;
            default: writer.Write((byte)Kind.Gone); break;
        }
    }

    void Write(ReadOnlySpan<byte> text)
    {
        writer.Write(text.Length);
        writer.Write(text);
    }

    static void Read(BinaryReader reader, Dictionary<string, object> values)
    {
        var key = reader.ReadString();
        switch ((Kind)reader.ReadByte())
        {
            case Kind.Text: values[key] = reader.ReadString(); break;
            case Kind.Whole: values[key] = reader.ReadInt32(); break;
            case Kind.Real: values[key] = reader.ReadSingle(); break;
            case Kind.Record: values[key] = new RecordText(reader.ReadBytes(reader.ReadInt32())); break;
            case Kind.Patch: ((RecordText)values[key]).Patch(reader.ReadInt32(), reader.ReadInt32(), reader.ReadBytes(reader.ReadInt32())); break;
            default: values.Remove(key); break;
        }
    }

    static uint Checksum(ReadOnlySpan<byte> bytes)
    {
        var sum = uint.MaxValue;
        var words = MemoryMarshal.Cast<byte, ulong>(bytes);
        foreach (var word in words) sum = BitOperations.Crc32C(sum, word);
        foreach (var last in bytes[(words.Length * sizeof(ulong))..]) sum = BitOperations.Crc32C(sum, last);
        return ~sum;
    }
}
