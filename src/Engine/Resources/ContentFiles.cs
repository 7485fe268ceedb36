namespace Engine;

/// Files that are resources: their path is that of the file, without its extension.
public static class ContentFiles
{
    /// All below a folder, in the same order on every machine; none when it is missing.
    public static string[] Below(string root, string folder, string extension) =>
        !Directory.Exists(Path.Combine(root, folder)) ? [] :
        [
            .. Directory.EnumerateFiles(Path.Combine(root, folder), "*" + extension, SearchOption.AllDirectories)
                .Select(file => Path.ChangeExtension(Path.GetRelativePath(root, file), null).Replace('\\', '/'))
                .Order(StringComparer.Ordinal),
        ];
}
