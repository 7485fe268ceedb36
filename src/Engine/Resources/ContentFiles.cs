namespace Engine;

/// <summary>Files that are resources: their path is that of the file, without its extension.</summary>
public static class ContentFiles
{
    /// <summary>All below a folder, in the same order on every machine; none when it is missing.</summary>
    public static string[] Below(string root, string folder, string extension) =>
        !Directory.Exists(Path.Combine(root, folder)) ? [] :
        [
            .. Directory.EnumerateFiles(Path.Combine(root, folder), "*" + extension, SearchOption.AllDirectories)
                .Select(file => Path.ChangeExtension(Path.GetRelativePath(root, file), null).Replace('\\', '/'))
                .Order(StringComparer.Ordinal),
        ];
}
