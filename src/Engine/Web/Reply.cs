using System.Collections.ObjectModel;
using System.Text;

namespace Engine;

/// <summary>What came back for a request.</summary>
public sealed class Reply
{
    string? text;

    /// <summary>0 when no server answered.</summary>
    public int Status { get; init; }

    /// <summary>"" when all went well. An error status may still bring a body.</summary>
    public string Error { get; init; } = "";
    public byte[] Bytes { get; init; } = [];
    public IReadOnlyDictionary<string, string> Headers { get; init; } = ReadOnlyDictionary<string, string>.Empty;

    public string Text => text ??= new StreamReader(new MemoryStream(Bytes)).ReadToEnd();

    public static Reply Of(string text) => new() { Status = 200, Bytes = Encoding.UTF8.GetBytes(text) };

    public static Reply Failed(string error) => new() { Error = error };
}
