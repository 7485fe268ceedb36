namespace Game;

/// <summary>The names of a hero's clips and marks, and the sets of its attacks.</summary>
public class PlayerSkeletonView : Component
{
    public List<AnimAttacks> animAttacks = [];
    public AnimJumpAttack animJumpAttack = new();

    /// <summary>Entrance, dash and hit.</summary>
    public string a_start = "", a_dash = "", a_getHurt = "";

    /// <summary>Take-off, falling and landing.</summary>
    public string a_jump = "", a_jump_fall = "", a_jump_land = "";
}

/// <summary>One step of a chain of attacks: its clip, and the sound of its swing.</summary>
public sealed class AnimAttack
{
    public string name_anim = "";
    public List<Sound> anim_sound = [];
}

/// <summary>Attacks that follow each other while the player strikes on.</summary>
public sealed class AnimAttacks
{
    public List<AnimAttack> anim = [];
    /// <summary>The next step.</summary>
    public int index;

    public string GetCurrNameAnim() => anim[index].name_anim;
    public Sound? GetSound() => anim[index].anim_sound.FirstOrDefault();
    public void GrowAnim() => index = (index + 1) % anim.Count;
}

/// <summary>The attack from the air: a swing, and if it goes on to the ground, the fall and the slam.</summary>
public sealed class AnimJumpAttack
{
    public string a_start = "", a_middle = "", a_landing = "";
    public List<Sound> anim_sound = [];
    /// <summary>The speed that the swing gives a hero who faces right.</summary>
    public Vector2 moveWhenAttack;
    /// <summary>The pace of its clips.</summary>
    public float defaultSpeed = 1;
    public bool jumpLand;
    /// <summary>A factor on the damage.</summary>
    public float damgeReduce = 1;

    public Sound? GetSound() => anim_sound.FirstOrDefault();
    public bool isMoveAttack() => moveWhenAttack != default;
    public Vector2 GetMoveWhenAttack(bool flip) => flip ? moveWhenAttack with { X = -moveWhenAttack.X } : moveWhenAttack;
}
