namespace Game;

/// <summary>A monster or boss in battle. It looks to the left as drawn; ahead is where x falls.</summary>
public partial class EnemyController : BaseCharacterController
{
    /// <summary>An entrance is played first. Until it ends nothing hurts the monster.</summary>
    public bool haveShowTime;
    /// <summary>It comes with a blow, at the mark of that clip.</summary>
    public bool strikesAtEntrance;
    /// <summary>The strengthened kind comes without.</summary>
    public bool dontShowtimeSpecial;

    public bool isBoss;
    /// <summary>Strengthened. A boss of that kind only passes through, and can't be hurt.</summary>
    public bool isSpecial;
    public bool OnlyPasses => isBoss && isSpecial;
    /// <summary>Aims at the hero when it appears where he stands.</summary>
    public bool isPet;

    /// <summary>So many times it gets up again with all its health, or another takes its place.</summary>
    public int healthsToCome;

    /// <summary>Moves up and down, too.</summary>
    public bool isFly;
    /// <summary>Nothing pulls it down while it lives.</summary>
    public bool isFlyGra;
    public float flyHeight;

    /// <summary>Its clips, besides those that every fighter has.</summary>
    public string a_showTime = "", a_walk = "", a_getHurt = "", a_fall = "", a_other = "";
    /// <summary>The marks of its death, after which it fades, of its steps and of its blows.</summary>
    public string e_Die = "", e_FootStep = "", e_swing = "";

    /// <summary>How near a target must be to be seen. What is further away makes it run.</summary>
    public float initRangeSee = 3, initRangeAttack;
    public TypeSpawnEnemy typeSpawn;

    /// <summary>Whom it fights, or where a boss that only passes is going.</summary>
    public SceneObject? targetTransform;

    /// <summary>The gates of the zone in which it came, for bosses.</summary>
    public Vector3 posGateLeft, posGateRight;

    public StatEnemyController? statEnemy => stat as StatEnemyController;
    public EnemySoundController? enemySoundController => soundController as EnemySoundController;
}

/// <summary>Where a monster appears.</summary>
public enum TypeSpawnEnemy { LEFT_RIGHT, TOP, BOTTOM, GROUND, GATE, POSPLAYER }

/// <summary>Which of its two lists of attacks a monster uses.</summary>
public enum TypeModeChar { Mode1, Mode2 }
