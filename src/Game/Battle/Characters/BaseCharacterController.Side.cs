namespace Game;

/// <summary>Whose he is, where heroes fight each other.</summary>
public partial class BaseCharacterController
{
    /// <summary>Shown on those who fight for the player, and on those against him.</summary>
    public SceneObject? playerTag, rivalTag;

    /// <summary>Around either mark of a hero who is ahead.</summary>
    public SceneObject[] laurels = [];

    static readonly Colour OwnSide = Colour.Of(0x4fb4ff), RivalSide = Colour.Of(0xff4a4a);

    /// <summary>Clear in battles without sides.</summary>
    Colour side = Colour.Clear;

    /// <summary>What flashes or trails behind a fighter wears its side's colour, where there are sides.</summary>
    protected Colour InSide(Colour plain) => side.A > 0 ? side with { A = plain.A } : plain;

    protected void ShowSide(bool isRival)
    {
        var isTold = ModeManager.Instance.IsFightingMode;
        side = !isTold ? Colour.Clear : isRival ? RivalSide : OwnSide;
        skeletonAnimation?.Edge = side;
        playerTag?.On = isTold && !isRival;
        rivalTag?.On = isTold && isRival;
    }

    public void ShowLead(bool isAhead)
    {
        foreach (var laurel in laurels) laurel.On = isAhead;
    }

    protected void HideSide()
    {
        skeletonAnimation?.Edge = Colour.Clear;
        playerTag?.On = false;
        rivalTag?.On = false;
    }
}
