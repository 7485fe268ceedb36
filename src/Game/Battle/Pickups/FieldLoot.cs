/*
 * Spawns from the pool what monsters leave and what is knocked out of them. ThrowItemInMap is the
 * way in for a monster's loot: gold first, then materials or recipes. DropGold cuts a sum into
 * coins, and SpawnCoinInMap enters each in the battle's list, from which the coin removes itself
 * when it is hidden. Event coins and souls have entries of their own. A drop whose template is not
 * set does nothing.
 */
namespace Game;

/// <summary>What falls onto the field, and where. In a battle without it nothing does.</summary>
public partial class FieldLoot : Component
{
    /// <summary>How near to the eye things fly: before all fighters.</summary>
    const float BeforeFighters = -8, BeforeMap = -6.5f;

    const float UntilPreloaded = 0.3f, InsideGate = 1;
    const int Coins = 10, Potions = 2, Accessories = 2;

    static readonly Vector2 KnockedOut = new(3, 5);

    public SceneObject? objCoin, objEventCoin, objSoul, objAccessory;
    public SceneObject? objDropHPB, objDropDefB, objDropSpeedB, objDropAtkB;

    protected static ManagerModeBase Battle => ManagerModeBase.Instance;

    protected override void OnCreated() => After(UntilPreloaded, Preload);

    void Preload()
    {
        Preload(objCoin, Coins);
        Preload(objDropHPB, Potions);
        Preload(objDropAtkB, Potions);
        Preload(objDropSpeedB, Potions);
        Preload(objDropDefB, Potions);
        Preload(objAccessory, Accessories);
    }

    static void Preload(SceneObject? template, int count)
    {
        if (template != null) SmartPool.Preload(template, count);
    }

    /// <summary>Some monsters fall behind a gate. What they leave is in the hero's reach.</summary>
    protected static SceneObject Spawn(SceneObject template, Vector3 position)
    {
        // Without a camera manager there are no gates to keep to, so the place stays as it is.
        if (ManagerStateCamera.IsNull) return SmartPool.Spawn(template, position);
        var camera = ManagerStateCamera.Instance;
        // With gates at 0 and 20, a place at 25 becomes 19 and one at -3 becomes 1. Should the
        // gates be less than 2 apart, the left bound wins, where Math.Clamp would throw.
        var x = Math.Max(camera.posLeftGate + InsideGate, Math.Min(position.X, camera.posRightGate - InsideGate));
        return SmartPool.Spawn(template, position with { X = x });
    }

    public void ThrowItemInMap(EnemyController monster)
    {
        // Despite its name the flag holds back materials and recipes as well.
        if (monster.cantDropGold) return;
        ThrowCoinInMap(monster);
        DropAccessory(monster);
    }

    void ThrowCoinInMap(EnemyController monster) => DropGold(monster.coin_drop, monster.GetRangeDropCoin(), monster.LostHpPlace);

    /// <summary>In about equal pieces, whose number is drawn. With too many coins lying around it is a single one.</summary>
    public void DropGold(int value, Vector2 rangeCoin, Vector3 position)
    {
        // The hero's gold bonus is applied before the split and rounded up to whole gold; without
        // a hero the plain value is used.
        var gold = (int)MathF.Ceiling(Battle.mController?.statPlayer.addGoldDrop.GetFinal(value) ?? value);
        // The cast cuts off the fraction, so a range of 3 to 5 gives 3 or 4 pieces, and 5 only if
        // the draw is exactly that.
        var pieces = CoinInGame.count > UtilityGame.MAX_COIN_IN_MAP ? 1 : (int)RandNumber.Random(rangeCoin.X, rangeCoin.Y);
        // Keeps each piece worth at least 1: 2 gold with 4 pieces drawn makes 2 coins.
        pieces = Math.Min(pieces, gold);
        for (var i = 0; i < pieces; i++) SpawnCoinInMap(gold / pieces, position);
        // The remainder falls as one more coin, so that the sum is exact: 17 gold in 5 pieces
        // gives five coins of 3 and one of 2. If no piece was drawn, all the gold falls as a
        // single coin, and this test also avoids dividing by zero.
        var rest = pieces > 0 ? gold % pieces : gold;
        if (rest > 0) SpawnCoinInMap(rest, position);
    }

    /// <summary>Gold that a hero's item knocks out of the monster that he strikes.</summary>
    public void DropGoldAccessory(PlayerController hero, Vector3 position)
    {
        // Takes the amount from the hero's item, not from the monster; DropGold then applies the
        // gold bonus to it as to other gold.
        if (hero.statPlayer.dropGold is { Enable: true } gold && !ModeManager.Instance.IsFightingMode)
            DropGold((int)gold.GetFinal(), KnockedOut, position with { Z = BeforeFighters });
    }

    void SpawnCoinInMap(int valueCoin, Vector3 position)
    {
        if (objCoin == null) return;
        var coin = Spawn(objCoin, position with { Z = BeforeFighters });
        Battle.listCoinInGame.Add(coin);
        coin.Get<CoinInGame>()!.ThrowCoin(valueCoin);
    }

    /// <summary>Not by itself: an event that pays with them lets its monsters do it.</summary>
    public void ThrowEventCoin(EnemyController monster)
    {
        // The roll must be below the battle's rate, so a rate of 0 gives none.
        if (!Hub.isTryingHero && RandNumber.Random01() < Battle.rateDropEventCoin) ThrowEventCoin(monster.LostHpPlace, EventCoinsOf(monster));
    }

    /// <summary>
    /// Special is asked first: a monster that is both special and a boss leaves 3, not 5.
    /// </summary>
    static int EventCoinsOf(EnemyController monster)
    {
        const int special = 3, boss = 5;
        return monster.isSpecial ? special : monster.isBoss ? boss : 1;
    }

    /// <summary>
    /// Calls the overload with place and quantity directly, so neither the rate nor the check for a
    /// trial hero applies.
    /// </summary>
    [TesterCommand("lets coins of an event fall, as if the first monster that is there had")]
    static string ThrowEventCoin()
    {
        if (ManagerModeBase.Instance is not { fieldLoot: { } loot } battle || battle.listEnemies.OfType<EnemyController>().FirstOrDefault() is not { } monster)
            return "There is no monster.";
        loot.ThrowEventCoin(monster.LostHpPlace, EventCoinsOf(monster));
        return $"{EventCoinsOf(monster)}";
    }

    /// <summary>
    /// Each coin is worth 1, so the quantity is the number of coins; zero or less spawns none.
    /// </summary>
    public void ThrowEventCoin(Vector3 position, int quantity)
    {
        if (objEventCoin == null) return;
        for (var i = 0; i < quantity; i++)
            Spawn(objEventCoin, position with { Z = BeforeFighters }).Get<EventCoinInGame>()!.ThrowCoin(1);
    }

    /// <summary>
    /// There is no roll here: each call gives one soul. It keeps the depth of LostHpPlace, while
    /// coins are moved before the fighters.
    /// </summary>
    public virtual void DropSoul(EnemyController monster)
    {
        if (objSoul != null) Spawn(objSoul, monster.LostHpPlace).Get<SoulInGame>()!.ThrowSoul(1);
    }
}
