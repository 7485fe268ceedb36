namespace Engine;

/// <summary>Something was asked for that the present scene lacks. The developer console says so in plain words.</summary>
public sealed class NotHereException(string message) : InvalidOperationException(message);
