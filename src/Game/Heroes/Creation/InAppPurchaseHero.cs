namespace Game;

/// <summary>What heroes cost. The first one has no row: it is free.</summary>
[Table("Player/InAppPurchaseHero")]
public sealed class InAppPurchaseHero : ITable
{
    public List<PurchaseHeroData> purchaseHeroDatas = [];

    public PurchaseHeroData? GetPurchaseHeroData(int heroId) => purchaseHeroDatas.Find(row => row.heroId == heroId);

    public void LoadInAppPurchaseHero(TextAsset csvDataPurchaseHero) =>
        purchaseHeroDatas = [.. CSVReader.Read(csvDataPurchaseHero).Select(row => row.Record<PurchaseHeroData>())];

    void ITable.Load(TableTexts texts) => LoadInAppPurchaseHero(texts.Main);
}

public sealed class PurchaseHeroData
{
    [Column("id")] public int heroId;
    /// <summary>In US dollars; 0 is not sold for money.</summary>
    [Column("priceUsd")] public float dola;
    /// <summary>Skips that a battle with this hero costs.</summary>
    [Column("priceTry")] public int tryPrice;
    /// <summary>In soul; 0 is not sold for soul.</summary>
    [Column("priceSoul")] public int gem;
    /// <summary>The dollar price that is crossed out, or 0.</summary>
    public float beforeSalePrice;
    [Column("androidIdStore")] public string keyAndroid = "";
    [Column("iosIdStore")] public string keyIos = "";
    [Column("androidIDStoreforbsp")] public string keyAndroidSalePrice = "";
    [Column("iosIDStoreforbsp")] public string keyIosSalePrice = "";
    [Column("unlockStage")] Vector2Int Unlock = default;

    /// <summary>Map and stage that come first, from 0; both 0 for none.</summary>
    public int idMapUnlock => Unlock.x;
    public int idStageUnlock => Unlock.y;

    public bool isUnlock => Unlock is { x: 0, y: 0 };

    /// <summary>The stage that comes first is won.</summary>
    public bool isUnlocked => isUnlock || Hub.dataCreatePlayer!.GetStarStage(TypeLevelMap.Normal, idMapUnlock, idStageUnlock) > 0;

    public string TextUnlock => Localize.Text("pass_stage_unlock_feature", idMapUnlock + 1, idStageUnlock + 1);

    /// <summary>The same for a small place; "" once it is won.</summary>
    public string First => isUnlocked ? "" : Localize.Text("after_stage", StageNames.Number(idMapUnlock, idStageUnlock));

    /// <summary>Nothing when money never bought him. Heroes that were taken from the shop have one, too, for players who had paid before.</summary>
    public Product? Product => keyAndroid == "" ? null : new(
        keyAndroid, () => ObjectDataManager.Instance.GetHero(heroId).Name, dola, Product.Always(new(TypeResources.Hero, heroId, 1)), "hero", "0")
    {
        IsOwned = () => Hub.dataCreatePlayer!.CheckUnlockCharacter(heroId),
        IsGone = () => dola <= 0,
    };

    public Item TryPrice => new(TypeResourcesValue.Skip, tryPrice);

    /// <summary>Takes the tickets when the fight begins. If it never does, the player has them back.</summary>
    public void Try(Action begin) => PaidFight.Note(() => Purchase.Try(TryPrice, ItemSources.TryHero, $"{heroId}", begin));

    /// <summary>"" when money doesn't buy it.</summary>
    public string PriceDola => dola <= 0 ? "" : Product?.PriceText ?? "";

    /// <summary>"" when there is no sale.</summary>
    public string PriceBeforeSalePrice => PriceDola == "" || beforeSalePrice <= 0 ? "" : Product!.PriceTextFor(beforeSalePrice);

    /// <summary>"" when gems don't buy it.</summary>
    public string PriceGem => gem < 1 ? "" : Currencies.Amount(TypeResourcesValue.Soul, gem);
}
