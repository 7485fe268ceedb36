namespace Game;

/// <summary>The monsters of one battle: counts and levels are drawn.</summary>
public sealed class StateDataInMap
{
    public List<SpawnPointEnemy> spawnPoinEnemy = [];

    /// <summary>Each kind once, in the order in which they come.</summary>
    public List<int> listIdEnemy = [];

    public void SetSpawnPointEnemy(List<DataSpawnEnemy> zones)
    {
        foreach (var zone in zones)
        {
            var drawn = new SpawnPointEnemy(zone.spawnPointid);
            AddSpawnPoint(drawn);
            foreach (var turn in zone.dataSpawnPoint) drawn.AddTurnEnemy(Draw(turn));
        }
    }

    /// <summary>Straight from a text.</summary>
    public void AddData(string text)
    {
        List<DataSpawnEnemy> zones = [];
        foreach (var _ in DataSpawnEnemy.Read(text, zones)) { }
        SetSpawnPointEnemy(zones);
    }

    public void AddSpawnPoint(SpawnPointEnemy zone) => spawnPoinEnemy.Add(zone);

    TurnEnemy Draw(DataTurnEnemy turn)
    {
        var drawn = new TurnEnemy();
        foreach (var entry in turn.dataEnemyOfTurn)
        {
            if (!listIdEnemy.Contains(entry.idE)) listIdEnemy.Add(entry.idE);
            for (var left = Draw(entry.randNumEnemy); left > 0; left--)
                drawn.AddDataEnemy(new(entry.idE, Draw(entry.randomLevel), entry.isSpecial), entry.numEnemyToNext);
        }
        return drawn;
    }

    static int Draw(Vector2 range) => (int)RandNumber.Random(range.X, range.Y);
}

/// <summary>One zone with its turns.</summary>
public sealed class SpawnPointEnemy(int idSpawnPoint)
{
    public readonly int idSpawnPoint = idSpawnPoint;
    public List<TurnEnemy> turnEnemy = [];

    public void AddTurnEnemy(TurnEnemy turn) => turnEnemy.Add(turn);

    public int CountEnemy() => turnEnemy.Sum(turn => turn.dataEnemy.Count);
}

/// <summary>Monsters that come one after another.</summary>
public sealed class TurnEnemy
{
    public List<DataEnemyInfo> dataEnemy = [];

    /// <summary>The next turn begins when so few are left.</summary>
    public int numEnemyToNext;

    public void AddDataEnemy(DataEnemyInfo monster, int conTurn)
    {
        dataEnemy.Add(monster);
        numEnemyToNext = conTurn;
    }
}

public sealed record DataEnemyInfo(int id, int level, bool isSpec);
