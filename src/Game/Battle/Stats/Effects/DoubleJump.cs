namespace Game;

/// <summary>One more jump in the air.</summary>
public sealed class DoubleJump
{
    bool isJumped;

    public bool Enable { get; set; }
    public bool CanJump { get; private set; }

    /// <summary>He has left the ground.</summary>
    public void SetDoubleJump()
    {
        if (Enable && !isJumped) CanJump = isJumped = true;
    }

    /// <summary>He stands again, and may do it anew.</summary>
    public void EnableDoubleJump()
    {
        if (Enable) CanJump = isJumped = false;
    }
}
