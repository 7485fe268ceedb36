namespace Game;

/// <summary>Lies only on roads that are at least so hard.</summary>
public class FromDifficulty : Component
{
    public TypeLevelMap first;

    protected override void OnCreated() => Object.On &= DataSceneManager.Instance.typeLevelMap >= first;
}
