namespace Game;

/// <summary>The live content of the game, fetched in the background. Until it has come the game plays with what it has.</summary>
public partial class DynamicDataLoader : SingletonMonoDontDestroy<DynamicDataLoader>
{
    public bool IsReady { get; private set; }

    public void LoadServerData() { }
}
