namespace Game;

/// The names of a hero's clips and marks, and the sets of its attacks.
public class PlayerSkeletonView : Component
{
    public List<AnimAttacks> animAttacks = [];
    public AnimJumpAttack animJumpAttack = new();

    /// Entrance, dash and hit.
    public string a_start = "", a_dash = "", a_getHurt = "";

    /// Take-off, falling and landing.
    public string a_jump = "", a_jump_fall = "", a_jump_land = "";
}

/// One step of a chain of attacks: its clip, and the sound of its swing.
public sealed class AnimAttack
{
    public string name_anim = "";
    public List<Sound> anim_sound = [];
}

/// Attacks that follow each other while the player strikes on.
public sealed class AnimAttacks
{
    public List<AnimAttack> anim = [];
    /// The next step.
    public int index;

    public string GetCurrNameAnim() => anim[index].name_anim;
    public Sound? GetSound() => anim[index].anim_sound.FirstOrDefault();
    public void GrowAnim() => index = (index + 1) % anim.Count;
}

/// The attack from the air: a swing, and if it goes on to the ground, the fall and the slam.
public sealed class AnimJumpAttack
{
    public string a_start = "", a_middle = "", a_landing = "";
    public List<Sound> anim_sound = [];
    /// The speed that the swing gives a hero who faces right.
    public Vector2 moveWhenAttack;
    /// The pace of its clips.
    public float defaultSpeed = 1;
    public bool jumpLand;
    /// A factor on the damage.
    public float damgeReduce = 1;

    public Sound? GetSound() => anim_sound.FirstOrDefault();
    public bool isMoveAttack() => moveWhenAttack != default;
    public Vector2 GetMoveWhenAttack(bool flip) => flip ? moveWhenAttack with { X = -moveWhenAttack.X } : moveWhenAttack;
}
