namespace Game;

/// <summary>One attack of a monster or a pet: a script of steps, and the distances at which it is played.</summary>
public sealed class RangeAttackEnemy
{
    public string nameAnim = "";
    /// <summary>From the nearest to the furthest target.</summary>
    public Vector2 rangeAttack;
    public Sound? anim_sound;
    public StepAttack[] stepAttack = [];
    /// <summary>The step being played.</summary>
    public int indexStep;
    /// <summary>A factor on the damage, for pets.</summary>
    public bool isReduceDamge;
    public float reduceDamge = 1;

    public StepAttack GetStep() => stepAttack[indexStep];

    /// <summary>Goes on to the next step; true when there was none, and it begins anew.</summary>
    public bool FinishStep()
    {
        indexStep = indexStep + 1 < stepAttack.Length ? indexStep + 1 : 0;
        return indexStep == 0;
    }
}

/// <summary>What a step does.</summary>
public enum TypeStep
{
    Attack, Wait, MoveBackPlayer, MoveFar, MoveToPoint,
    /// <summary>Runs past the target; with `Damage` it strikes on its way.</summary>
    RunThrowPlayer,
    /// <summary>Dives at the ground.</summary>
    AttackToPlayerPosGround,
    RunThrowDamage, TelepostToTarget,
    /// <summary>In or out of sight.</summary>
    SetPosZ,
    TelepostBack,
}

/// <summary>One step of an attack.</summary>
public sealed class StepAttack
{
    public TypeStep typeStep;
    /// <summary>Where an `Attack` strikes; a run goes on past the target by x.</summary>
    public Vector2 rangeAttack;
    /// <summary>How far a move goes, and to what height.</summary>
    public Vector2 MoveAway;
    /// <summary>Seconds.</summary>
    public float Wait;
    public float PosZ;
    public Sound? anim_sound;
    /// <summary>Strikes from any height.</summary>
    public bool isFlyAttack;
    public bool loopAudio, loopAnim;
    /// <summary>A flyer comes down while it waits, to where a blade reaches it.</summary>
    public bool sinks;
    /// <summary>A wait that strikes.</summary>
    public bool waitDamage;
    /// <summary>The other body strikes, too, with that attack of its own.</summary>
    public bool useChild;
    public int indexSkillChild;
    /// <summary>A `SetPosZ` lasts as long as its clip, which may strike.</summary>
    public bool isAnimFinish, isHaveDamge;
    /// <summary>A later `TelepostBack` leads back to where it was.</summary>
    public bool isSavePos;
    /// <summary>Sends out one of the monster's `listObjSkill`.</summary>
    public bool isSkillObject;
    public int indexObjectSkill;
    public bool lookPlayer;
    public string nameAnim = "";
}
