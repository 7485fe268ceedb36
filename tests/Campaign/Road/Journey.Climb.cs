/// <summary>Whoever has left the last land behind goes on where monsters are still stronger: on harder and harder difficulties.</summary>
public sealed partial class Journey
{
    /// <summary>How he stands when he comes to each stage.</summary>
    public IEnumerable<(TypeLevelMap Difficulty, int Stage, int Level, int Gear, double Earned, double Left)> Climb()
    {
        var stages = MapLevelManager.Instance.listAllMap.SelectMany(map => map.listMapState).ToList();
        var strongest = MonsterHealth[^1];
        foreach (var difficulty in UtilityGame.listTypeMap.Where(difficulty => difficulty != TypeLevelMap.Normal))
            for (var stage = 0; stage < stages.Count; stage++)
            {
                var factors = Factors(difficulty);
                if (MonsterHealth[stage] * factors.hp < strongest) continue;
                strongest = MonsterHealth[stage] * factors.hp;
                Spend();
                yield return (difficulty, stage, level, Gear, earned, gold);
                Win(stages[stage], factors);
            }
    }
}
