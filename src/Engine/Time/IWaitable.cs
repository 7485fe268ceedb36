namespace Engine;

/// Something that a routine can wait for.
public interface IWaitable
{
    bool IsDone { get; }
}
