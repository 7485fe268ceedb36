/*
 * Takes the gem rate of survival runs from the mechanic table, and adds an event item to the base
 * drop if Halloween is enabled when the run starts.
 */
namespace Game;

public sealed class SurvivalLoot : RunLoot
{
    /// <summary>What monsters also drop during Halloween.</summary>
    ItemRate? find;

    protected override float RateDropSoul => Tables.dataSurvivalMechanic.rateDropSoul;

    protected override void OnStarted()
    {
        base.OnStarted();
        if (ServerManager.Instance.ModuleEvent.IsEnable(LimitedEventType.Halloween))
            find = DynamicDataLoader.Instance.EventData.rateSurvivalHalloween;
    }

    protected override void DropAccessory(EnemyController monster)
    {
        base.DropAccessory(monster);
        // Outside the event find stays null, and only the base drop happens.
        if (find == null || monster.id < 0 || !HasRoom || RandNumber.Random01() >= find.rate) return;
        CreateAccessory(find, monster.LostHpPlace);
    }
}
