using System.IO.MemoryMappedFiles;

namespace Engine;

/// <summary>
/// A large piece of memory straight from the system, which has it back as soon as it is freed.
/// In the program's own heaps, pieces of this size that come and go leave holes. It begins with zeros.
/// </summary>
sealed unsafe class Slab<T> : IDisposable where T : unmanaged
{
    readonly MemoryMappedViewAccessor view;
    readonly byte* start;

    public Slab(int length)
    {
        Length = length;
        using var memory = MemoryMappedFile.CreateNew(null, Math.Max(1, (long)length * sizeof(T)));
        view = memory.CreateViewAccessor();
        view.SafeMemoryMappedViewHandle.AcquirePointer(ref start);
    }

    public int Length { get; }

    public nint Address => (nint)start;

    public Span<T> Span => new(start, Length);

    public void Dispose()
    {
        view.SafeMemoryMappedViewHandle.ReleasePointer();
        view.Dispose();
    }
}
