using System.Text;

namespace Engine;

/// <summary>Files that are there whole or as they were before, whatever ends the program or the power.</summary>
public static class WholeFile
{
    /// <exception cref="IOException" />
    /// <exception cref="UnauthorizedAccessException" />
    public static void Write(string path, string text)
    {
        var next = path + ".next";
        using (var young = File.Create(next))
        {
            young.Write(Encoding.UTF8.GetBytes(text));
            young.Flush(flushToDisk: true);
        }
        File.Move(next, path, overwrite: true);
    }
}
