using static Game.TypeResources;

namespace Game;

/// <summary>Something that lies in a bag, in its cell.</summary>
public sealed class ItemInventoryUI : Component
{
    const string Unknown = "randomlogin";

    public Button btn = null!;
    public Picture icon = null!, frame = null!;

    /// <summary>On a recipe or a fragment: what it makes.</summary>
    public Picture iconAccessory = null!;

    /// <summary>How many there are, or how far it has grown.</summary>
    public Label txtCount = null!;

    /// <summary>The hero who wears it.</summary>
    public Picture wearer = null!;
    public SceneObject equipped = null!;

    /// <summary>On a recipe that can be made now.</summary>
    public SceneObject ready = null!;

    /// <summary>To be sold; chosen.</summary>
    public SceneObject tickSell = null!, outLine = null!;

    public Action<ItemInventoryUI>? onSelect;

    public ItemAccessories? item { get; private set; }
    public RarityType rarity { get; private set; }

    /// <summary>Nobody wears it, and the game knows what it is.</summary>
    public bool canSelectSell { get; private set; }

    public void Init(ItemAccessories item)
    {
        this.item = item;
        Show(item.type, item.idItem);
        var hero = WornJewels.WearerOf(item);
        canSelectSell = hero < 0 && AccessoriesHelper.IsKnown(item.type, item.idItem);
        equipped.On = hero >= 0;
        if (equipped.On) wearer.Sprite = UtilityGame.GetSpriteHeroName(Hub.dataCreatePlayer!.listPlayerCreated[hero].idPlayer);
        txtCount.Text = item.type switch
        {
            Accessory when AccessoriesHelper.GetAccessoryData(item.idItem).IsMaxLevel(item.level) => Localize.Text("max"),
            Accessory => item.level > 0 ? $"+{item.level}" : "",
            Recipes => "",
            _ => $"{item.count}",
        };
    }

    /// <summary>The thing itself, whether the player has one or not.</summary>
    public void Init(TypeResources type, int id)
    {
        item = null;
        Show(type, id);
        equipped.On = canSelectSell = false;
        txtCount.Text = "";
    }

    void Show(TypeResources type, int id)
    {
        Picture(type, id, icon, iconAccessory);
        rarity = AccessoriesHelper.GetRarity(type, id);
        frame.ShowRarity(rarity);
        tickSell.On = outLine.On = ready.On = false;
    }

    /// <summary>A small picture shows what a recipe or a fragment makes.</summary>
    public static void Picture(TypeResources type, int id, Picture icon, Picture made)
    {
        icon.Sprite = type == Resources ? UtilityGame.GetSpriteNameResources(id, 0)
            : AccessoriesHelper.IsKnown(type, id) ? AccessoriesHelper.GetItemData(type, id)!.spriteName : Unknown;
        made.Sprite = AccessoriesHelper.IsKnown(type, id) ? AccessoriesHelper.GetSpriteOfMade(type, id) : "";
        made.Object.On = made.Sprite != "";
    }

    public void NonSell() => Mark(false, true);
    public void SelectSell() => Mark(true, true);
    public void UnSelectSell() => Mark(false, canSelectSell);

    void Mark(bool ticked, bool open) => (tickSell.On, btn.On) = (ticked, open);

    public void SelectItem() => outLine.On = true;

    public void OnClickItem() => onSelect?.Invoke(this);
}
