using System.Text;

namespace Engine;

/// <summary>Files that are there whole or as they were before, whatever ends the program or the power.</summary>
public static class WholeFile
{
    const int MostTries = 20;
    static readonly TimeSpan Breath = TimeSpan.FromMilliseconds(50);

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
        for (var tries = 1; ; tries++)
            try
            {
                File.Move(next, path, overwrite: true);
                return;
            }
            // Windows refuses while another program reads the old one, such as one that sends it to other computers.
            catch (Exception error) when (error is IOException or UnauthorizedAccessException && OperatingSystem.IsWindows() && tries < MostTries)
            {
                Thread.Sleep(Breath);
            }
    }
}
