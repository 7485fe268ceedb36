namespace Game;

/// <summary>Those for sale, those that the player has, and all there are.</summary>
public enum CostumePage { Store, Wardrobe, Collection }

/// <summary>A card for each costume.</summary>
public sealed class CostumeShelf : Component
{
    public CostumePage page;
    public SceneObject sampleItem = null!;
    public Grid content = null!;

    /// <summary>Shown while there are none.</summary>
    public SceneObject notiNone = null!;

    public List<SkinData> skins = [];

    public void Show(List<SkinData> costumes)
    {
        skins = costumes;
        var cards = content.Object.Children;
        while (cards.Count < skins.Count) SceneObject.Make(sampleItem, content.Object).Get<CostumeCard>()!.shelf = this;
        for (var i = 0; i < cards.Count; i++)
        {
            cards[i].On = i < skins.Count;
            if (cards[i].On) cards[i].Get<CostumeCard>()!.SetValue(skins[i]);
        }
        content.LayOut();
        notiNone.On = skins.Count == 0;
    }
}
