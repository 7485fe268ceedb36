/*
 * Lets a tester choose a trial's monsters: AddData parses them, leaves them in the shared Start
 * state and sets off for the trial, where InitBattleData takes them in place of the stage's own.
 */
namespace Game;

/// <summary>Testers say themselves who comes. As in any trial, nothing is kept of it.</summary>
public partial class ManagerHeroTryingMode
{
    [TesterCommand("tries the hero against monsters of your choice, such as 1,1,5,false,3~5,2,0: zone, turn, monster, whether it is strengthened, its level, how many, and how many are left when the next turn comes")]
    static string AddData(string foes)
    {
        var coming = new StateDataInMap();
        try
        {
            // Spaces become line breaks, so one command can carry several rows.
            coming.AddData(foes.Replace(' ', '\n'));
        }
        catch (FormatException)
        {
            return "Seven values each, please: numbers, and true or false for the fourth.";
        }
        var kinds = ObjectDataManager.Instance.listEnemiesScore.Count;
        if (coming.listIdEnemy.Count == 0 || coming.listIdEnemy.Exists(id => id < 0 || id >= kinds)) return $"Monsters have numbers from 0 to {kinds - 1}.";
        Application.State<Start>().Foes = coming;
        Try(Hub.selectedHeroId, SourceTryHero.LimitedOffer);
        return $"{coming.spawnPoinEnemy.Sum(static zone => zone.CountEnemy())} come";
    }

    protected override void InitBattleData()
    {
        var start = Application.State<Start>();
        // Taking the foes also clears them, so a later trial falls back to the base data unless
        // the command is given again.
        if (start.Foes is { } foes) (DataEnemyState, start.Foes) = (foes, null);
        else base.InitBattleData();
    }
}
