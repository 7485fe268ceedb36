/// <summary>What a player has won, not bought: gems, and all other goods by what they are worth in gems.</summary>
sealed class Takings
{
    /// <summary>
    /// Looked up by the item's id, so a key with id 2 counts 120 gems; an id past the end counts 0.
    /// </summary>
    static readonly double[] Keys = [15, 50, 120, 120, 300], Cards = [20, 40, 80], Crystals = [10, 20, 40];
    /// <summary>
    /// Looked up by rarity, not by id: a recipe of rarity 3 counts 100, a fragment of that rarity
    /// 10.
    /// </summary>
    static readonly double[] Recipes = [0, 15, 40, 100, 250, 700], Fragments = [0, 2, 4, 10, 25, 60];

    /// <summary>Guests and markets say so.</summary>
    static readonly string[] Fair = ["event", "ev_", "seven_challenge", "continuous_spend", "limited_event"];

    public double Gems { get; private set; }
    public double Goods { get; private set; }
    /// <summary>
    /// Already contained in Gems, as FairGoods is in Goods; adding the two would count the fair
    /// twice.
    /// </summary>
    public double FairGems { get; private set; }
    public double FairGoods { get; private set; }

    /// <summary>Each start of the game has its own ledger.</summary>
    public void Follow() => Ledger.Tracked.Add(Note);

    void Note(ResourceRecord record)
    {
        // Spending, slow regrowth, the loot of fights and gems from the shop stay out, whatever
        // their type.
        if (record.Deed != ResourceDeed.Earn || record.Source is ItemSources.RegenOverTime or ItemSources.EndPVE
            || record.Source.StartsWith(ItemSources.ShopGem, StringComparison.Ordinal)) return;
        var isFair = Array.Exists(Fair, name => record.Source.StartsWith(name, StringComparison.Ordinal));
        // Gems are added as they are and leave here, so Worth needs no price for them.
        if ((record.Type, record.Id) == (TypeResources.Resources, (int)TypeResourcesValue.Soul))
        {
            Gems += record.Amount;
            if (isFair) FairGems += record.Amount;
            return;
        }
        // Three keys of id 1 make 150, but a skin noted with amount 7 makes 600 once, as 7 is its
        // number.
        var worth = Worth(record.Type, record.Id) * (IsUnique(record.Type) ? 1 : record.Amount);
        Goods += worth;
        if (isFair) FairGoods += worth;
    }

    /// <summary>Their amount tells which it is.</summary>
    static bool IsUnique(TypeResources type) => type is TypeResources.Skin or TypeResources.Hero or TypeResources.PetSupport;

    /// <summary>
    /// Whatever has no price here, gold and experience among them, counts 0 and leaves the sums
    /// alone.
    /// </summary>
    static double Worth(TypeResources type, int id) => type switch
    {
        TypeResources.Resources => (TypeResourcesValue)id switch
        {
            TypeResourcesValue.Skip => 5,
            TypeResourcesValue.Stamina => 0.5,
            TypeResourcesValue.CoinNormal => 10,
            TypeResourcesValue.CoinVip or TypeResourcesValue.CoinRed => 40,
            _ => 0,
        },
        TypeResources.Skin => 600,
        TypeResources.Hero or TypeResources.PetSupport => 500,
        TypeResources.KeyItem => Keys.ElementAtOrDefault(id),
        TypeResources.Cards => Cards.ElementAtOrDefault(id),
        TypeResources.Crystals => Crystals.ElementAtOrDefault(id),
        TypeResources.Recipes => Recipes.ElementAtOrDefault(Rarity(AccessoriesHelper.GetRecipesData(id).idAccessory)),
        TypeResources.FragmentAccessory => Fragments.ElementAtOrDefault(Rarity(id)),
        _ => 0,
    };

    /// <summary>
    /// For a recipe, Worth passes the jewel that it makes, not the recipe's own id.
    /// </summary>
    static int Rarity(int accessory) => (int)AccessoriesHelper.GetAccessoryData(accessory).rarity;
}
