namespace Game;

/// <summary>Who plays, and what he has, by short names that hold in all files.</summary>
public static class TheAccount
{
    public static GameManager Hub => GameManager.Instance;
    public static ResourcesUtil Ledger => ResourcesUtil.Instance;
}
