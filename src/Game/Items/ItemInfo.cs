/*
 * Fills one info panel from either a bag item or a plain Item such as a coin. Every public way in
 * goes through the private Show, which writes picture and texts and clears the rarity part; only
 * recipes and rarity placeholders then turn that part on again. SayingOf is static and picks the
 * describing sentence by the item's type, so it needs no panel.
 */
using static Game.TypeResourcesValue;

namespace Game;

/// <summary>All about one item or coin.</summary>
public sealed class ItemInfo : Component
{
    const int IconSize = 100;

    public Picture icon = null!;
    public SceneObject starGroup = null!;
    public SceneObject[] stars = [];
    public Label nameLabel = null!, descriptions = null!, statText = null!, rarity = null!;

    /// <summary>
    /// The item must be set, since it is read without a check. The level only affects the stat
    /// text.
    /// </summary>
    public void ShowInfoItem(AccessoryDataItem dataItem)
    {
        var item = dataItem.item!;
        Show(item.spriteName, item.NameLocalize, item.GetDescription(), item.GetStat(dataItem.level));
        // Has to come after Show, which blanks the rarity and hides the stars. A recipe takes the
        // rarity of what it makes.
        if (item is RecipeData recipe) ShowRarity(AccessoriesHelper.GetAccessoryData(recipe.idAccessory).rarity);
        else if (item is ItemRarityData any) ShowRarity(any.rarity);
    }

    void ShowRarity(RarityType kind)
    {
        rarity.Text = UtilityGame.GetLocalizeRarity(kind);
        rarity.Colour = Tints.OfName(kind);
        starGroup.On = true;
        // Rarities count from 0 and stars from 1, so the value 2 lights three stars.
        SetStar((int)kind + 1);
    }

    public void SetStar(int count)
    {
        // A count above the number of stars lights them all; 0 or less lights none.
        for (var i = 0; i < stars.Length; i++) stars[i].On = i < count;
    }

    public void ShowInfoItemCoin(Item item) => Show(
        UtilityGame.GetSpriteNameResources(item.id, item.value), UtilityGame.GetLocalizeFromType(item.type, item.id), SayingOf(item), "");

    /// <summary>A sentence about anything.</summary>
    public static string SayingOf(Item item) => item.type switch
    {
        TypeResources.Resources => Localize.Text(KeyOf((TypeResourcesValue)item.id)),
        TypeResources.Hero => Localize.Text(ObjectDataManager.Instance.GetHero(item.id).Description),
        TypeResources.Skin => Localize.Text("costume_for", ObjectDataManager.Instance.GetHero(Hub.HeroOfSkin(item.id)).Name),
        TypeResources.PetSupport => ObjectDataManager.Instance.GetPetSuportData(item.id)?.Saying ?? "",
        _ => AccessoriesHelper.GetItemData(item.type, item.id)?.GetDescription() ?? "",
    };

    /// <summary>
    /// A currency that is not listed gets the text of the last line, so a new one needs its own
    /// line here.
    /// </summary>
    static string KeyOf(TypeResourcesValue currency) => currency switch
    {
        Gold => "gold_says",
        Soul => "soul_says",
        Skip => "skip_says",
        Stamina => "stamina_says",
        LadderPoint => "ladder_reward",
        CoinNormal => "des_coin_normal",
        EventCoin => "des_event_coin",
        CoinRed => "des_coin_graygacha",
        Lantern => "latern_des",
        Pumpkin => "pumpkin_des",
        HappyTree => "happytree_des",
        KelvoCoin => "kelvocoin_des",
        NewJourneyPoint => "a_new_journey_point_des",
        SeashellCoin => "seashell_coin_des",
        _ => "des_coin_vip",
    };

    /// <summary>Points that an event counts, and nobody carries.</summary>
    public void ShowInfoAmazingCoin() =>
        Show("emblem_hands", Localize.Text("name_coin_amazing"), Localize.Text("des_coin_amazing"), "");

    /// <summary>
    /// Resets the rarity and stars too, so that nothing of the item shown before remains.
    /// </summary>
    void Show(string sprite, string name, string description, string stat)
    {
        icon.Sprite = sprite;
        icon.SetNativeSizeSprite(IconSize, IconSize);
        nameLabel.Text = name;
        descriptions.Text = description;
        statText.Text = stat;
        rarity.Text = "";
        starGroup.On = false;
    }
}
