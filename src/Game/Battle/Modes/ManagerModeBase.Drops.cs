/*
 * Turns a monster's death, a hero's strike or a reward into things on the field: gold, potions,
 * souls, materials and recipes. Each path settles what falls and how much, spawns a template from
 * SmartPool and lets the component on it do the throwing. Without its template a thing isn't
 * spawned. Potions, materials and recipes are drawn from tables of cumulative rates: one roll, and
 * the first row that reaches it wins.
 */
namespace Game;

/// <summary>What falls onto the battlefield, and where.</summary>
public partial class ManagerModeBase
{
    /// <summary>How near to the eye things fly: before all fighters.</summary>
    const float BeforeFighters = -8, BeforeMap = -6.5f;

    /// <summary>
    /// DropReward halves this together with the sum of the gates, so a reward lies at most 1.5 from
    /// the middle.
    /// </summary>
    const int DropReach = 3;
    const float InsideGate = 1;

    /// <summary>
    /// Bounds for the number of pieces, handed to DropGold as its rangeCoin.
    /// </summary>
    static readonly Vector2 KnockedOut = new(3, 5);

    /// <summary>In the order in which they fell.</summary>
    public readonly List<SceneObject> listCoinInGame = [];

    /// <summary>All that lies on the field.</summary>
    public readonly List<PickupInGame> listPickup = [];

    public SceneObject? objCoin, objEventCoin, objSoul, objAccessory;
    public SceneObject? objDropHPB, objDropDefB, objDropSpeedB, objDropAtkB;

    /// <summary>The look of a potion that is a reward.</summary>
    public Region? spriteBonusInGames;

    public void ThrowItemInMap(EnemyController monster)
    {
        // The flag holds back materials and recipes too, not just gold.
        if (monster.cantDropGold) return;
        ThrowCoinInMap(monster);
        DropAccessory(monster);
    }

    void ThrowCoinInMap(EnemyController monster) => DropGold(monster.coin_drop, monster.GetRangeDropCoin(), monster.LostHpPlace);

    /// <summary>In about equal pieces, whose number is drawn. With too many coins lying around it is a single one.</summary>
    public void DropGold(int value, Vector2 rangeCoin, Vector3 position)
    {
        // Rounded up after the hero's bonus, so 10.2 becomes 11. Without a hero the value stays as
        // it is.
        var gold = (int)MathF.Ceiling(mController?.statPlayer.addGoldDrop.GetFinal(value) ?? value);
        var pieces = CoinInGame.count > UtilityGame.MAX_COIN_IN_MAP ? 1 : (int)RandNumber.Random(rangeCoin.X, rangeCoin.Y);
        // No piece may be worth 0: 2 gold drawn as 4 pieces fall as 2 coins of 1.
        pieces = Math.Min(pieces, gold);
        for (var i = 0; i < pieces; i++) SpawnCoinInMap(gold / pieces, position);
        // The remainder becomes one more coin, which keeps the sum: 11 gold in 3 pieces give 3, 3,
        // 3 and 2. If no piece was drawn, one coin carries it all.
        var rest = pieces > 0 ? gold % pieces : gold;
        if (rest > 0) SpawnCoinInMap(rest, position);
    }

    /// <summary>What a hero's item knocks out of whom he strikes.</summary>
    public void DropGoldAccessory(PlayerController hero, Vector3 position)
    {
        if (hero.statPlayer.dropGold is { Enable: true } gold && !ModeManager.Instance.IsFightingMode)
            DropGold((int)gold.GetFinal(), KnockedOut, position with { Z = BeforeFighters });
    }

    void SpawnCoinInMap(int valueCoin, Vector3 position)
    {
        if (objCoin == null) return;
        var coin = SmartPool.Spawn(objCoin, position with { Z = BeforeFighters });
        listCoinInGame.Add(coin);
        coin.Get<CoinInGame>()!.ThrowCoin(valueCoin);
    }

    /// <summary>A potion: by chance, or surely.</summary>
    public virtual BonusInGame? DropBonus(Vector3 position, bool isSure)
    {
        var isDropped = isSure || RandNumber.Random01() < ObjectDataManager.Instance.dataCreatePlayer.rateDropPotion;
        return isDropped ? CreateBonus(RandomPotion(), position) : null;
    }

    static int RandomPotion()
    {
        var roll = RandNumber.Random01();
        // Rates have to rise from row to row: with 0.5, 0.8 and 1 a roll of 0.6 gives row 1. If no
        // row reaches the roll, FindIndex returns -1, which becomes row 0. CreateBonus reads the
        // row number as a TypeBonusInMap, so rows and enum values have to match.
        return Math.Max(ObjectDataManager.Instance.listDataPotionInGame.FindIndex(potion => potion.rateDrop >= roll), 0);
    }

    public BonusInGame? CreateBonus(int bonusId, Vector3 position)
    {
        var kind = Enum.IsDefined((TypeBonusInMap)bonusId) ? (TypeBonusInMap)bonusId : TypeBonusInMap.HP;
        if (PotionOf(kind) is not { } template) return null;
        var potion = SmartPool.Spawn(template, position with { Z = BeforeFighters }).Get<BonusInGame>()!;
        potion.ThrowBonus(kind);
        return potion;
    }

    SceneObject? PotionOf(TypeBonusInMap kind) => kind switch
    {
        TypeBonusInMap.Def => objDropDefB,
        TypeBonusInMap.Speed => objDropSpeedB,
        TypeBonusInMap.Atk => objDropAtkB,
        _ => objDropHPB,
    };

    /// <summary>A potion in the middle of the zone, dressed as a reward.</summary>
    public BonusInGame? DropReward()
    {
        var camera = ManagerStateCamera.Instance;
        var middle = (camera.posLeftGate + camera.posRightGate + RandNumber.Random(-DropReach, DropReach)) / 2;
        var place = new Vector3(middle, ManagerMapBase.Instance.groundY, BeforeFighters);
        // If the drawn kind has no template, id 0 is tried. The result is still null when that one
        // has none either.
        var reward = CreateBonus(RandomPotion(), place) ?? CreateBonus(0, place);
        if (reward != null && spriteBonusInGames != null) reward.Get<Picture>()!.Sprite = spriteBonusInGames.Name;
        return reward;
    }

    protected virtual void DropSoul(EnemyController monster)
    {
        if (objSoul == null) return;
        SmartPool.Spawn(objSoul, monster.LostHpPlace).Get<SoulInGame>()!.ThrowSoul(1);
    }

    /// <summary>Materials and recipes, by the monster's own tables.</summary>
    protected virtual void DropAccessory(EnemyController monster)
    {
        if (monster.id < 0 || GameManager.Instance.dataCreatePlayer?.Inventory.IsDropInGame != true) return;
        // One roll decides both, so recipeDrop includes materialDrop: with 0.3 and 0.4 a roll of
        // 0.35 gives a recipe, whose chance is 0.1. At most one item falls.
        var (kinds, roll) = (AccessoriesHelper.GetMonsterDropData(monster.id), RandNumber.Random01());
        if (roll < kinds.materialDrop)
        {
            var materials = AccessoriesHelper.GetDropRateMaterialData(LevelMap, monster.id);
            Drop(TypeResources.Materials, Preferred(materials) ?? Drawn(materials));
        }
        else if (roll < kinds.recipeDrop) Drop(TypeResources.Recipes, Drawn(AccessoriesHelper.GetDropRateRecipeData(LevelMap, monster.id)));

        void Drop(TypeResources kind, DropItemRange? item)
        {
            if (item != null) CreateAccessory(new(kind, item.idItem, RandNumber.Random(item.minNumber, item.maxNumber + 1)), monster.LostHpPlace);
        }
    }

    /// <summary>What an item of the hero's looks for first.</summary>
    DropItemRange? Preferred(DropRateData drops)
    {
        // Null, after a failed roll or when the monster has none of the items, leaves the choice
        // to Drawn. Otherwise the order of luck.Items decides which one wins.
        if (mController?.statPlayer.dropRateMaterial is not { Enable: true } luck || RandNumber.Random01() >= luck.Rate) return null;
        foreach (var item in luck.Items)
            if (drops.GetDropItem(item) is { } found) return found;
        return null;
    }

    static DropItemRange? Drawn(DropRateData drops)
    {
        // If the last rate is below 1, a roll above it finds no row; that is logged and nothing
        // falls.
        var roll = RandNumber.Random01();
        foreach (var item in drops.dropRate)
            if (item.rate > roll) return item;
        Log.Error("Cant not find valid data");
        return null;
    }

    /// <summary>Some monsters fall behind a gate.</summary>
    static Vector3 InReach(Vector3 position)
    {
        if (ManagerStateCamera.IsNull) return position;
        var camera = ManagerStateCamera.Instance;
        // With gates at 10 and 30, a monster that fell at 31.5 leaves its item at 29.
        return position with { X = Math.Max(camera.posLeftGate + InsideGate, Math.Min(position.X, camera.posRightGate - InsideGate)) };
    }

    public void CreateAccessory(Item item, Vector3 position)
    {
        if (objAccessory == null) return;
        SmartPool.Spawn(objAccessory, InReach(position) with { Z = BeforeMap }).Get<AccessoryInGame>()!.ThrowAccessory(item.type, item.id, item.value);
    }
}
