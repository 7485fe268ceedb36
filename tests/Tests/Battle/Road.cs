/*
 * Builds a small battle on a real map, with a hero who has a body but no will of his own. The
 * constructor makes the camera first, then the hero, and then the map with its monsters. After
 * that a test steers by Go, Run and Kill and reads the state through the properties. Dispose ends
 * the battlefield below it, so a Road belongs in a using.
 */
using Content;

/// <summary>A land with monsters that a test names, and a hero who does nothing.</summary>
sealed class Road : IDisposable
{
    readonly Battlefield battlefield = new();

    public Road(string spawns = "", int map = 0, int stage = 0, TypeLevelMap difficulty = TypeLevelMap.Normal)
    {
        // Comes before the hero, since Camera.SetTarget below goes through the instance that is
        // made here.
        var camera = new SceneObject("Camera").At(0, 0, -50).With(Land.Eye(), new ManagerStateCamera());
        camera.MoveTo(null);
        Hero = battlefield.Hero();
        Hero.transformPosAnim = Hero.Object;
        Hero.heart = Hero.Object;
        Hero.Object.Tag = PlayerController.TagPlayer;
        Hero.Object.With(new Body { Led = true }, new BoxShape { Trigger = true, Offset = new(0, 1), Size = new(0.7f, 2) });
        Camera.SetTarget(Hero.Object);
        (DataSceneManager.Instance.stageId, DataSceneManager.Instance.typeLevelMap) = (stage, difficulty);
        var monsters = new StateDataInMap();
        monsters.AddData(spawns);
        Battle.lengthSpawnPoint = monsters.spawnPoinEnemy.Count;
        // Each list of turns goes to the spawn point of the same number, so the map needs at least
        // as many points as spawns name.
        SceneObject.Make(Assets.Get<SceneObject>($"Map/PVE/Map{map}")!, null, copy =>
        {
            for (var i = 0; i < monsters.spawnPoinEnemy.Count; i++) copy.Get<ManagerMapPVE>()!.SpawnPoint[i].listTurnEnemy = monsters.spawnPoinEnemy[i];
        });
        Go(0);
    }

    public PlayerController Hero { get; }
    public Battlefield.Arena Battle => battlefield.Manager;
    public ManagerMapPVE Map => (ManagerMapPVE)ManagerMapBase.Instance;
    public ManagerStateCamera Camera => ManagerStateCamera.Instance;
    public IEnumerable<EnemyController> Monsters => Battle.listEnemies.Cast<EnemyController>();

    public void Run(double seconds) => battlefield.Game.Run(seconds);

    /// <summary>The hero is there a frame later.</summary>
    public void Go(float x, float y = Land.Ground)
    {
        Hero.Object.ScenePlace = new(x, y, 0);
        battlefield.Game.Frames(2);
    }

    public void Kill(int count = int.MaxValue)
    {
        // Copied into a list first, because a death can take the monster out of listEnemies during
        // the loop.
        foreach (var monster in Monsters.Take(count).ToList()) monster.OnDead();
    }

    public void Dispose() => battlefield.Dispose();
}
