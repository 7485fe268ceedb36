namespace Game;

/// <summary>When the squad is on offer.</summary>
[Table("Data/LegendarySquadData")]
public sealed class LegendarySquadData : ITable
{
    /// <summary>The stage that must be open. Both count from 0.</summary>
    public int map, stage;

    /// <summary>How many days the offer stays, and how long the pause after it is.</summary>
    public int duration, repeat;

    public bool IsOpen => MapLevelManager.Instance.IsUnlocked(TypeLevelMap.Normal, map, stage);

    void ITable.Load(TableTexts texts) => CSVReader.Read(texts.Main)[0].Fill(this);
}

[Table("Data/LegendarySquadPackageData")]
public sealed class LegendarySquadPackageData : ITable
{
    public List<LegendarySquadPackData> listData = [];

    void ITable.Load(TableTexts texts) => listData = [.. CSVReader.Read(texts.Main).Select(row => new LegendarySquadPackData(row))];
}

/// <summary>Several heroes of the player's choice.</summary>
public sealed class LegendarySquadPackData(TableRow row) : MoneyOffer(row)
{
    public readonly int numHero = row.Int("numHero");

    protected override string Source => "legendary_squad";

    static UserDataLegendarySquad Squad => Account.userDataLegendarySquad;

    public override string Name => Localize.Text("legendary_squad_number_hero_one_pack", numHero);

    public override bool IsBought => Squad.idPackBought.Count > 0;

    /// <summary>The heroes that were picked. Others take the place of those who joined in another way since the squad was paid for.</summary>
    protected override ItemGroup Goods => new()
    {
        allItem =
        [
            .. Squad.idHeroSelected.Union(ObjectDataManager.Instance.inAppPurchaseHero.purchaseHeroDatas.Select(row => row.heroId))
                .Where(hero => ControlUICreateCharacter.IsHere(hero) && !Hub.dataCreatePlayer!.IsUnlockedHero(hero))
                .Take(numHero)
                .Select(hero => new Item(TypeResources.Hero, hero, 1)),
        ],
    };

    protected override void Bought()
    {
        Squad.idPackBought.Add(id);
        PopupManager.Instance.PostEvent(EventID.BuyLegendarySquadSuccess);
    }
}
