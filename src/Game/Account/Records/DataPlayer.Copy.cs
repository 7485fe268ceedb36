/*
 * Packs equipped skills and power-ups into flat lists of numbers and rebuilds them from such
 * lists. The getters read the full lists of the hero, and the setters replace those lists
 * outright.
 */
namespace Game;

/// <summary>What copies of a hero keep shorter than his save does.</summary>
public partial class DataPlayer
{
    const int NumbersPerSkill = 3;

    List<int> EquippedSkills
    {
        get => [.. skillData.Where(static skill => skill.isEquip)
            .SelectMany(static skill => new[] { skill.indexSkill, skill.level, skill.indexSelectLineSkill })];
        // Seven numbers make two skills; the short last group is dropped. Skills that weren't
        // equipped don't come back.
        set => skillData = [.. value.Chunk(NumbersPerSkill).Where(static skill => skill.Length == NumbersPerSkill)
            .Select(static skill => new SkillDataPlayer(skill[0], skill[1], skill[2], isEquip: true, isSelectIndex: true))];
    }

    List<int> PowerUpsMap { get => Totals(listDataPowerUpMap); set => listDataPowerUpMap = PowerUps(value); }
    List<int> PowerUpsSurvival { get => Totals(listDataPowerUpServival); set => listDataPowerUpServival = PowerUps(value); }
    List<int> PowerUpsTrick { get => Totals(listDataPowerUpTrickMode); set => listDataPowerUpTrickMode = PowerUps(value); }
    List<int> PowerUpsArena { get => Totals(listDataPowerUpPVPMode); set => listDataPowerUpPVPMode = PowerUps(value); }

    /// <summary>
    /// Position is the power-up id, so zero totals must stay in the list.
    /// </summary>
    static List<int> Totals(List<DataPowerUp> powerUps) => [.. powerUps.Select(static powerUp => powerUp.total)];
    static List<DataPowerUp> PowerUps(List<int> totals) => [.. totals.Select(static total => new DataPowerUp { total = total })];
}
