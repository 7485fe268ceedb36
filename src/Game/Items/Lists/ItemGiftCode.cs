namespace Game;

/// <summary>A reward, a price or a prize in the menu. A press tells more about it, or shows who comes with it.</summary>
public class ItemGiftCode : ItemviewEndGameBase
{
    /// <summary>Plays when the reward is handed out.</summary>
    public Motion? animation;

    /// <summary>All that is seen of it. Its place stays while this grows.</summary>
    public SceneObject face = null!;

    /// <summary>Takes the colour of the rarity.</summary>
    public Picture? frame;

    /// <summary>Shines behind a treasure.</summary>
    public Picture? glow;

    ItemRandomBoxDataPost? box;

    /// <summary>A surprise. A press shows what it may be.</summary>
    public void SetItem(ItemRandomBoxDataPost box)
    {
        SetItem(new Item(TypeResources.Random, 0, 1), false, 0);
        this.box = box;
    }

    protected override void Clear()
    {
        base.Clear();
        box = null;
        ShowRarity(RarityType.BASIC);
    }

    protected override void ShowOfBag(Item item)
    {
        base.ShowOfBag(item);
        ShowRarity(AccessoriesHelper.GetRarity(item.type, item.id));
    }

    void ShowRarity(RarityType rarity)
    {
        frame?.ShowRarity(rarity);
        glow?.Colour = UtilityGame.GetColorRarity(rarity);
        glow?.Object.On = rarity > RarityType.ELITE;
    }

    public override void OnClick()
    {
        if (box != null) Menu.randomBoxItems?.OpenBoxRandom(box);
        else if (ItemData is { type: TypeResources.Hero, id: var hero }) ShowHero(hero);
        else if (ItemData is { type: TypeResources.Skin, id: var wearer, value: var skin })
            ShowCostume(wearer < 0 ? Hub.selectedHeroId : wearer, skin);
        else base.OnClick();
    }

    static void ShowHero(int hero)
    {
        Menu.characterInfo?.OpenInstead(window => window.OnSelectHero(hero));
    }

    static void ShowCostume(int hero, int skin)
    {
        if (ObjectDataManager.Instance.GetSkinData(hero, skin) is { } costume) Menu.controlUIEquip?.Show([costume], 0, isPurchase: false);
    }

    /// <summary>Only the picture and the amount.</summary>
    public void SetItemGrayGacha(Item item)
    {
        SetItem(item, false, 0);
        txtName.Text = "";
    }

    public void PlayEffect() => animation?.Play(animation.Begin);
}
