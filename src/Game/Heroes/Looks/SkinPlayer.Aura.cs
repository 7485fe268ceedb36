namespace Game;

/// <summary>The light of a hero who was born again.</summary>
public sealed partial class SkinPlayer
{
    /// <summary>Pixels of art: of a unit of the world, and from his feet to its middle.</summary>
    const int Unit = 100, Height = 122;

    SceneObject? aura;

    /// <summary>Shows a fighter in a window.</summary>
    public void Show(DataPlayerInGamePlay hero)
    {
        Become(hero.h);
        Dress(hero);
        aura?.Destroy();
        aura = hero.lr > 0 ? ObjectDataManager.Instance.GetRebirthVfx(hero.lr) : null;
        if (aura != null) ShineBehind(aura);
    }

    /// <summary>It was made for the world, where its places are in units and its lights in pixels. Here both are pixels.</summary>
    void ShineBehind(SceneObject aura)
    {
        foreach (var light in aura.AllBelow<Picture>(hidden: true))
            (light.Width, light.Height, light.Order) = (light.Width / Unit, light.Height / Unit, 0);
        aura.MoveTo(Object.Parent!, keepPlace: false);
        aura.Index = Object.Index;
        aura.Scale = Object.Scale * Unit;
        aura.Place = Object.Place + new Vector3(0, Height, 0) * Object.Scale;
    }
}
