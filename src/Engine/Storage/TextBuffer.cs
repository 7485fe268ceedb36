/*
 * Collects UTF-8 bytes in an array rented from the shared pool, of which the first `length` count
 * as written. A writer takes room with GetSpan or GetMemory, fills it and then calls Advance; Add
 * does all three. Growing swaps the array, so don't use spans taken earlier, Written included,
 * after a later write or Dispose.
 */
using System.Buffers;
using System.Text;

namespace Engine;

/// <summary>UTF-8 bytes on borrowed memory: long texts come and go without garbage.</summary>
sealed class TextBuffer : IBufferWriter<byte>, IDisposable
{
    const int FirstSize = 16 * 1024;

    byte[] bytes;
    int length;

    public TextBuffer() => bytes = ArrayPool<byte>.Shared.Rent(FirstSize);

    public TextBuffer(string? text)
    {
        bytes = ArrayPool<byte>.Shared.Rent(Encoding.UTF8.GetMaxByteCount(text?.Length ?? 0));
        length = Encoding.UTF8.GetBytes(text, bytes);
    }

    public ReadOnlySpan<byte> Written => bytes.AsSpan(0, length);

    public void Clear() => length = 0;

    public void Add(ReadOnlySpan<byte> text)
    {
        text.CopyTo(GetSpan(text.Length));
        Advance(text.Length);
    }

    public void Advance(int count) => length += count;

    public Span<byte> GetSpan(int sizeHint = 0) => GetMemory(sizeHint).Span;

    public Memory<byte> GetMemory(int sizeHint = 0)
    {
        // A hint of 0 still has to give at least one free byte.
        sizeHint = Math.Max(sizeHint, 1);
        if (bytes.Length - length < sizeHint) Grow(length + sizeHint);
        return bytes.AsMemory(length);
    }

    void Grow(int size)
    {
        // Doubling keeps copies rare: a full 16384 bytes asked for 1 more rents at least 32768.
        var larger = ArrayPool<byte>.Shared.Rent(Math.Max(size, bytes.Length * 2));
        Written.CopyTo(larger);
        ArrayPool<byte>.Shared.Return(bytes);
        bytes = larger;
    }

    public void Dispose()
    {
        ArrayPool<byte>.Shared.Return(bytes);
        bytes = [];
        length = 0;
    }
}
