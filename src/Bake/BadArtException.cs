namespace Bake;

/// <summary>A fault in a source file, worded so that the build points at its line.</summary>
sealed class BadArtException(string file, int line, string fault) : Exception($"{file}({line}): error ART: {fault}");
