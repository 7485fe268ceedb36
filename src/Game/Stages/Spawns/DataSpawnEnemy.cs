namespace Game;

/// <summary>One zone of a stage, as its text has it.</summary>
public sealed class DataSpawnEnemy
{
    const int Columns = 7;

    public int spawnPointid;
    public List<DataTurnEnemy> dataSpawnPoint = [];

    /// <summary>
    /// Adds the zones of a text: zone, turn, monster, strengthened, level, count, and how few are left when the next turn comes.
    /// A zone or turn begins where its number changes. Shorter lines are titles.
    /// </summary>
    public static IEnumerable<DataEnemySpawn> Read(string text, List<DataSpawnEnemy> zones)
    {
        var turnId = 0;
        foreach (var line in UtilityGame.ReadLineContent(text))
        {
            var values = UtilityGame.ReadValInContent(line);
            if (values.Length < Columns) continue;
            var (zone, turn) = (int.Parse(values[0]), int.Parse(values[1]));
            var entry = new DataEnemySpawn
            {
                idE = int.Parse(values[2]), isSpecial = bool.Parse(values[3]),
                randomLevel = UtilityGame.ReadValRandom(values[4]), randNumEnemy = UtilityGame.ReadValRandom(values[5]),
                numEnemyToNext = int.Parse(values[6]),
            };
            var isNewZone = zones.Count == 0 || zones[^1].spawnPointid != zone;
            if (isNewZone) zones.Add(new() { spawnPointid = zone });
            if (isNewZone || turn != turnId) zones[^1].dataSpawnPoint.Add(new());
            turnId = turn;
            zones[^1].dataSpawnPoint[^1].dataEnemyOfTurn.Add(entry);
            yield return entry;
        }
    }
}

public sealed class DataTurnEnemy
{
    public List<DataEnemySpawn> dataEnemyOfTurn = [];
}

/// <summary>Some monsters of one kind.</summary>
public sealed class DataEnemySpawn
{
    /// <summary>Drawn from the first up to but not the second; two equal ones are that number.</summary>
    public Vector2 randomLevel, randNumEnemy;
    public bool isSpecial;
    /// <summary>The next turn begins when so few are left.</summary>
    public int numEnemyToNext;
    public int idE;
}
