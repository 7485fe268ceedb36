using System.Buffers.Binary;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

namespace Engine;

/// <summary>Entries that belong together: their length, a checksum, then key, kind and value of each.</summary>
sealed class PreferenceBlock
{
    const int HeadSize = 8;

    enum Kind : byte { Gone, Text, Whole, Real, Record, Patch }

    readonly Release release;
    readonly MemoryStream stream = new();
    readonly BinaryWriter writer;

    /// <param name="release">Of this program.</param>
    public PreferenceBlock(Release release)
    {
        this.release = release;
        writer = new BinaryWriter(stream, Encoding.UTF8);
    }

    /// <summary>
    /// The entries under these keys as they are now. Records leave out what the file has already, unless it must have all.
    /// Holds until the next call. Nothing for no keys.
    /// </summary>
    public ReadOnlySpan<byte> Of(Dictionary<string, object> values, IReadOnlyCollection<string> keys, bool all)
    {
        if (keys.Count == 0) return [];
        stream.SetLength(HeadSize);
        stream.Position = HeadSize;
        foreach (var key in keys)
            if (!all && values.GetValueOrDefault(key) is RecordText { IsPatch: true } record) WritePatches(key, record);
            else Write(key, values.GetValueOrDefault(key));
        // A record may have changed and be again as it was.
        if (stream.Length == HeadSize) return [];
        var bytes = stream.GetBuffer().AsSpan(0, (int)stream.Length);
        BinaryPrimitives.WriteInt32LittleEndian(bytes, bytes.Length - HeadSize);
        BinaryPrimitives.WriteUInt32LittleEndian(bytes[4..], Checksum(bytes[HeadSize..]));
        return bytes;
    }

    /// <summary>
    /// What a file begins with: who wrote it, as a negative length, so that it is no block, and its checksum. The oldest files have none.
    /// </summary>
    public byte[] Head
    {
        get
        {
            var head = new byte[HeadSize];
            BinaryPrimitives.WriteInt32LittleEndian(head, -release.Number);
            BinaryPrimitives.WriteUInt32LittleEndian(head.AsSpan(4), Checksum(head.AsSpan(0, 4)));
            return head;
        }
    }

    /// <summary>Takes the entries up to the first damage and tells how many bytes were good.</summary>
    /// <exception cref="NewerSaveException" />
    public int ReadAll(byte[] bytes, Dictionary<string, object> values)
    {
        var good = ReadHead(bytes);
        try
        {
            while (Read(bytes, good, values) is > 0 and var size) good += size;
            return good;
        }
        catch (Exception error) when (error is not NewerSaveException)
        {
            // Whole, but without sense: what it has changed so far must not stay.
            values.Clear();
            return good == 0 ? 0 : ReadAll(bytes[..good], values);
        }
    }

    int ReadHead(ReadOnlySpan<byte> bytes)
    {
        if (!HasHead(bytes)) return 0;
        var author = new Release(-BinaryPrimitives.ReadInt32LittleEndian(bytes));
        return author.Number <= release.Number ? HeadSize
            : throw new NewerSaveException($"Version {author} has saved it. This is {release}.");
    }

    public static bool HasHead(ReadOnlySpan<byte> bytes) =>
        bytes.Length >= HeadSize && BinaryPrimitives.ReadInt32LittleEndian(bytes) < 0
        && Checksum(bytes[..4]) == BinaryPrimitives.ReadUInt32LittleEndian(bytes[4..]);

    /// <summary>Takes the entries of the block that starts here and tells its size; 0 when it isn't whole.</summary>
    static int Read(byte[] bytes, int start, Dictionary<string, object> values)
    {
        var rest = bytes.AsSpan(start);
        if (rest.Length < HeadSize) return 0;
        var length = BinaryPrimitives.ReadInt32LittleEndian(rest);
        if (length <= 0 || length > rest.Length - HeadSize) return 0;
        if (Checksum(rest.Slice(HeadSize, length)) != BinaryPrimitives.ReadUInt32LittleEndian(rest[4..])) return 0;

        using var reader = new BinaryReader(new MemoryStream(bytes, start + HeadSize, length), Encoding.UTF8);
        while (reader.BaseStream.Position < length) Read(reader, values);
        return HeadSize + length;
    }

    void WritePatches(string key, RecordText record)
    {
        var patches = record.Patches;
        while (patches.Next())
        {
            writer.Write(key);
            writer.Write((byte)Kind.Patch);
            writer.Write(patches.Start);
            writer.Write(patches.End);
            Write(patches.Piece);
        }
    }

    void Write(string key, object? value)
    {
        writer.Write(key);
        switch (value)
        {
            case string text: writer.Write((byte)Kind.Text); writer.Write(text); break;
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
        var kind = (Kind)reader.ReadByte();
        switch (kind)
        {
            case Kind.Text: values[key] = reader.ReadString(); break;
            case Kind.Whole: values[key] = reader.ReadInt32(); break;
            case Kind.Real: values[key] = reader.ReadSingle(); break;
            case Kind.Record: values[key] = new RecordText(ReadText(reader)); break;
            case Kind.Patch: ((RecordText)values[key]).Patch(reader.ReadInt32(), reader.ReadInt32(), ReadText(reader)); break;
            case Kind.Gone: values.Remove(key); break;
            default: throw new NewerSaveException($"\"{key}\" is of the unknown kind {kind}.");
        }
    }

    static byte[] ReadText(BinaryReader reader)
    {
        var length = reader.ReadInt32();
        return length <= reader.BaseStream.Length - reader.BaseStream.Position ? reader.ReadBytes(length) : throw new EndOfStreamException();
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
