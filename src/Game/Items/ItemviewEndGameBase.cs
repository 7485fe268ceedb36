/*
 * Turns an Item into a picture, a name and an amount, and answers a press on it. SetItem clears
 * the cell, remembers the item and chooses by type how to draw it; every drawing path ends in the
 * private Show, which also switches the cell on. Subclasses hook in through Clear, ShowOfBag and
 * OnClick. ItemData is what a press and BuyAsk rely on, so it is null whenever the cell shows
 * something that is no item.
 */
using static Game.TypeResources;
using static Game.TypeResourcesValue;

namespace Game;

/// <summary>One reward: its picture, name and amount. A press asks for more about it.</summary>
public class ItemviewEndGameBase : Component
{
    public Picture sprItem = null!;
    public Label txtName = null!, txtValue = null!;

    /// <summary>What a recipe makes.</summary>
    public Picture? spriteAccessory;

    /// <summary>The largest picture of a thing, and of a hero, costume or companion.</summary>
    public int widthMax = 100, heightMax = 88, widthMaxSkinOrHero = 120, heightMaxSkinOrHero = 103;

    /// <summary>
    /// One object is refilled for each press, so a listener that keeps it will see it change at the
    /// next press.
    /// </summary>
    readonly AccessoryDataItem accessoryDataItem = new();
    int level;
    /// <summary>
    /// Must be set before Show, which reads it to decide on the x.
    /// </summary>
    bool isXValue;

    public Item? ItemData { get; private set; }

    /// <summary>The question before it is bought. Costumes show no amount: theirs says which one it is.</summary>
    public string BuyAsk => Localize.Text("buy_ask",
        ItemData is { value: > 1 and var amount } && txtValue.Text != "" ? Localize.Text("amount_of", amount, txtName.Text) : txtName.Text);

    static ObjectDataManager Data => ObjectDataManager.Instance;

    /// <param name="isXValue">The amount stands behind an x.</param>
    public void SetItem(Item item, bool isXValue, int level)
    {
        // Comes first because it empties ItemData and the atlas left by the previous item; a
        // subclass resets its own state here as well.
        Clear();
        ItemData = item;
        this.isXValue = isXValue;
        this.level = level;
        var (id, amount) = (item.id, item.value);
        switch (item.type)
        {
            case TypeResources.None:
                break;
            case Resources:
                var name = Named(ResourcesUtil.GetNameFromType(Resources, id));
                Show(UtilityGame.GetSpriteNameResources(id, amount), name, UtilityGame.ConvertKMT(amount));
                break;
            case TypeResources.Skin:
                // For a costume the item's value is the costume's number and not an amount, while
                // its id leads to the hero.
                ShowSkin(Hub.HeroOfSkin(id), amount);
                break;
            case TypeResources.Hero:
                var hero = Data.GetHero(id);
                ShowSomeone(hero.SpriteName, hero.Name);
                break;
            case PetSupport:
                ShowSomeone($"{id}", Data.GetPetSuportData(id)?.NameLocalize ?? "", "PetSupport/Thumbnail/PetSupportAtlas");
                break;
            case PowerUp:
                Show(UtilityGame.spritesPowerUp[id], Named(ResourcesUtil.GetNameFromType(PowerUp, id)), $"{amount}");
                break;
            case TypeResources.Level:
                Show("bonusexp", Named(ResourcesUtil.GetNameFromType(TypeResources.Level, id)), $"{amount}");
                break;
            case TypeResources.EventCoin:
                // Starts over with the currency of the same name, so ItemData ends up as that new
                // item and a press treats it as such.
                SetItem(new(TypeResourcesValue.EventCoin, amount), isXValue, level);
                break;
            case TypeResources.Random:
                Show("randomlogin", Named("box_random_rewards_title"), "1");
                break;
            default:
                ShowOfBag(item);
                break;
        }
    }

    /// <summary>Shows something that is no item, by its picture and the key of its name.</summary>
    public void SetInfo(string sprite, string name, long amount)
    {
        // ItemData stays null after this, so OnClick of this class does nothing.
        Clear();
        Show(sprite, Named(name), UtilityGame.ConvertKMT(amount));
    }

    static string Named(string key) => Localize.Text(key);

    protected virtual void Clear()
    {
        ItemData = null;
        sprItem.Atlas = null;
        spriteAccessory?.Object.On = false;
    }

    protected virtual void ShowOfBag(Item item)
    {
        var data = AccessoriesHelper.GetItemData(item.type, item.id);
        // A single recipe shows no number; three of them show "3".
        var isOneRecipe = item is { type: Recipes, value: 1 };
        Show(data?.spriteName ?? "", data?.NameLocalize ?? "", isOneRecipe ? "" : $"{item.value}");
        if (item.type == Recipes) SetItemAccessory(AccessoriesHelper.GetSpriteOfMade(item.type, item.id));
    }

    public void SetItemAccessory(string spriteName)
    {
        if (spriteAccessory == null) return;
        spriteAccessory.Object.On = true;
        spriteAccessory.Sprite = spriteName;
        // The made thing gets half the room of the main picture: 50 by 44 with the default sizes.
        spriteAccessory.SetNativeSizeSprite(widthMax / 2, heightMax / 2);
    }

    void ShowSkin(int hero, int skin)
    {
        var name = UtilityGame.GetSkinName(hero, skin);
        // The costume is looked up by name first. If it is missing, an error is logged and nothing
        // is drawn. Heroes count from 0 but the atlases from 1, so hero 0 uses Skin/Skin1.
        if (Data.GetSkinById(hero)?.Find(name) == null) Log.Error($"Skin is not exist: heroId: skinId: {hero} {skin}");
        else ShowSomeone(name, Data.listSkinsData[hero].listSkinsData.Find(row => row.id == skin)?.SkinName ?? "", $"Skin/Skin{hero + 1}");
    }

    void ShowSomeone(string sprite, string name, string atlas = "")
    {
        // The atlas is set before Show names the sprite, which is to be found in it. Without one,
        // the null from Clear stands.
        if (atlas != "") sprItem.Atlas = Assets.Get<Atlas>(atlas);
        Show(sprite, name, "");
        // Show has just fitted the picture to the smaller limits, so this must follow it to take
        // effect.
        sprItem.SetNativeSizeSprite(widthMaxSkinOrHero, heightMaxSkinOrHero);
    }

    void Show(string sprite, string name, string amount)
    {
        sprItem.Sprite = sprite;
        sprItem.SetNativeSizeSprite(widthMax, heightMax);
        txtName.Text = name;
        // An empty amount gets no x, so heroes and costumes don't end up with a lone "x".
        txtValue.Text = isXValue && amount != "" ? "x" + amount : amount;
        // Nothing in this class switches the cell off again: a holder that reuses cells, as
        // UIShowItemsData does, hides them itself.
        Object.On = true;
    }

    /// <summary>Everybody knows gold, gems and stamina: they tell nothing.</summary>
    public virtual void OnClick()
    {
        if (ItemData is not { } item) return;
        if (UtilityGame.IsItemInventory(item.type))
        {
            // The lookup may find nothing, and then no event is sent.
            accessoryDataItem.item = AccessoriesHelper.GetItemData(item.type, item.id);
            accessoryDataItem.level = level;
            if (accessoryDataItem.item != null) this.PostEvent(EventID.ShowInfoItem, accessoryDataItem);
        }
        else if (item.type == PetSupport && !SceneMainMenu.IsNull && Data.GetPetSuportData(item.id) is { } companion)
            Menu.controlPetSupportDetail?.Show([companion], 0, DetailPetType.Nothing);
        else if (item.type == Resources && (TypeResourcesValue)item.id is LadderPoint or CoinNormal or CoinVip or >= CoinRed)
            this.PostEvent(EventID.ShowInfoItemCoin, item);
    }
}
