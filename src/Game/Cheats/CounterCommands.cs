/*
 * Answers developers' commands from the counters of GameCounter. Most pass an id or type, with the
 * matching daily table, to a static lookup there.
 */
namespace Game;

/// <summary>Tells developers what was counted.</summary>
static class CounterCommands
{
    /// <summary>
    /// Asked for at each command, so no counter is held here between two of them.
    /// </summary>
    static GameCounter Counter => GameCounter.Instance;

    [Command("tells how many monsters of this id were beaten in this run")]
    static int GetNumberKilledEnemy(string enemyId) => GameCounter.GetNumberKilledEnemy(enemyId, Counter.dailyKilledEnemies);

    /// <summary>
    /// The one command that reads allTimeCounterData, which does the lookup itself; its number can
    /// differ from that of the run.
    /// </summary>
    [Command("tells how many monsters of this id the player has beaten in all")]
    static int GetKilledEnemy(string enemyId) => Counter.allTimeCounterData.GetKilledEnemy(enemyId);

    [Command("tells how often a skill was used in this run")]
    static int GetNumberUsedSkill(string skillId) => GameCounter.GetNumberUsedSkill(skillId, Counter.dailyUsedSkillsTime);

    [Command("tells how much of a currency was spent in this run")]
    static long GetAmountResoureUsed(TypeResourcesValue type) => GameCounter.GetAmountResoureUsed(type, Counter.dailyUsedResourceAmounts);

    [Command("tells how often a piece of gear was improved in this run")]
    static int GetNumberUpgradedCharacterItem(EquipmentType type) => GameCounter.GetNumberUpgradedCharacterItem(type, Counter.dailyUpgradedItemTime);
}
