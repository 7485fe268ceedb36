using Engine;
using Game;

/// <summary>Says that every window of the menu is there, so that all ways to them are shown.</summary>
sealed class AllWindows : IAssetSource
{
    public IEnumerable<string> Paths => Enum.GetNames<TypeWindowInMainMenu>().Select(name => "UI/" + name);
    public object? Load(string path, Type type) => null;
}
