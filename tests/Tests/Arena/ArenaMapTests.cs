/*
 * Runs a PVP arena on simulated game time and checks what falls into it: health potions and traps.
 * Enter builds a small scene by hand, with a gate on each side and one drop point in the middle,
 * and hands back the battlefield together with its map. A test then lets seconds pass and looks up
 * what lies in the scene. The battlefield is disposed at the end of a test, since the lookups go
 * through static state.
 */
using Content;

/// <summary>What falls into the arena.</summary>
public class ArenaMapTests
{
    static (Battlefield, ManagerMapPVP) Enter(int arena, string ice = "SugarThistle")
    {
        var battlefield = new Battlefield(TypeMode.PVPMode);
        DataSceneManager.Instance.mapId = arena;
        var potion = Assets.Get<SceneObject>("Battle/PotionHealth");
        battlefield.Manager.fieldLoot = new() { objDropHPB = potion, objDropDefB = potion, objDropSpeedB = potion, objDropAtkB = potion };
        var (left, right, middle) = (new SceneObject("Left").At(-6.5f, 0), new SceneObject("Right").At(6.5f, 0), new SceneObject("Middle").At(0, 3));
        var map = new ManagerMapPVP { posGateLeft = left, posGateRight = right, map = middle, positionDropBonus = [middle], posStartPlayer = left };
        var trap = Assets.Get<SceneObject>("Trap/SugarThistle")!;
        new SceneObject("Arena", left, right, middle).With(
            map, new ManagerPVPSpawnEnemy { posGateLeft = left, posGateRight = right, objTrapFruit = trap, objTrapIce = Assets.Get<SceneObject>("Trap/" + ice)! }, new ManagerStateCamera()).MoveTo(null);
        battlefield.Game.Frames(1);
        // The arena is given twice: through DataSceneManager before the scene is built, and here
        // once a first frame has run.
        map.UpdateMap(arena);
        return (battlefield, map);
    }

    [Fact]
    public void A_potion_falls_every_eight_seconds_and_is_worth_a_walk()
    {
        var (battlefield, _) = Enter(0);
        using (battlefield)
        {
            battlefield.Game.Run(7.9);
            Assert.Null(PlayerAI.itemBonus);
            // This brings the clock from 7.9 to 8.1 seconds, just past the first fall. Eight more
            // make 16.1, and by then a single potion may lie there, not two.
            battlefield.Game.Run(0.2);
            var first = PlayerAI.itemBonus;
            Assert.True(first.IsAlive());
            battlefield.Game.Run(8);
            Assert.Single(Scenes.FindAll<BonusInGame>());
        }
    }

    /// <summary>What lies nearer than the camera hurts, too, but nobody sees it.</summary>
    [Fact]
    public void The_ice_that_hurts_can_be_seen()
    {
        var (battlefield, _) = Enter(2, "Icicles");
        using (battlefield)
        {
            battlefield.Game.Run(12.5);
            Assert.Equal(0, Scenes.Find<StrikeInTime>()!.Object.Parent!.ScenePlace.Z);
        }
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 1)]
    [InlineData(2, 2)]
    [InlineData(3, 0)]
    public void Some_arenas_have_traps(int arena, int trapsAfter18Seconds)
    {
        var (battlefield, _) = Enter(arena);
        using (battlefield)
        {
            battlefield.Game.Run(18);
            Assert.Equal(trapsAfter18Seconds, Scenes.FindAll<TrapControl>().Count);
        }
    }
}
