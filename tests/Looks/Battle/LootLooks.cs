using SkiaSharp;

/// <summary>What lies on the field, and how it comes to the hero.</summary>
static class LootLooks
{
    static readonly Vector3 Head = new(7, 1.4f, -8);

    /// <summary>A monster's purse bursts: the coins bounce, wait a moment and fly to the hero.</summary>
    [Look("loot-coins")]
    static Image Coins() => Drop(battle => battle.DropGold(240, new(6, 6), Head)).Close(24, 0.1);

    [Look("loot-potions")]
    static Image Potions() => Drop(battle =>
    {
        for (var kind = 0; kind < 4; kind++) battle.CreateBonus(kind, Head with { X = 5.5f + kind * 1.2f });
        battle.DropReward()!.Object.ScenePlace = Head with { X = 4.5f };
    }).Close(16, 0.2);

    /// <summary>What is taken, and the sign of it that rises.</summary>
    [Look("loot-signs")]
    static Image Signs() => Sheet.Of([.. Enumerable.Range(0, 4).Select(static kind => Drop(battle =>
    {
        var potion = battle.CreateBonus(kind, Head)!;
        potion.After(0.15f, () => potion.Object.ScenePlace = battle.mController!.Object.ScenePlace + new Vector3(0.3f, 0.3f, -8));
    }).Close(8, 0.15))], 1);

    [Look("loot-items")]
    static Image Items() => Drop(battle =>
    {
        battle.CreateAccessory(new Item(TypeResources.Resources, 0, 3), Head);
        SmartPool.Spawn(battle.fieldLoot!.objSoul!, Head with { X = 5 }).Get<SoulInGame>()!.ThrowSoul(1);
        SmartPool.Spawn(battle.fieldLoot!.objEventCoin!, Head with { X = 8 }).Get<EventCoinInGame>()!.ThrowCoin(1);
    }).Close(16, 0.2);

    /// <summary>A strip of the middle of the view.</summary>
    static Image Close(this Headless game, int pictures, double every)
    {
        using (game)
            return Sheet.Of([.. Enumerable.Range(0, pictures).Select(_ =>
            {
                game.Run(every);
                return new Image(game.Application.Told().Capture(1280, 720).Pixels.Subset(SKRectI.Create(240, 250, 560, 350)));
            })], 4);
    }

    static Headless Drop(Action<ManagerModeBase> drop)
    {
        var game = CampaignStage.Enter(0, 0);
        game.Run(0.5);
        drop(ManagerModeBase.Instance);
        return game;
    }
}
