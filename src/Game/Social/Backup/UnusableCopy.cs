namespace Game;

/// <summary>Why a copy can't be used, as a text key.</summary>
public sealed class UnusableCopy(string key) : FormatException(key)
{
    public string Key { get; } = key;
}
