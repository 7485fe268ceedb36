/// <summary>Copies of saves, without the way that they take.</summary>
static class Copies
{
    public const string Id = "1234567890";

    static SaveCloudManager Cloud => SaveCloudManager.Instance;

    public static CopySeal Seal => new(Id, CopySecret.Own);

    public static void SignIn(this Player player) => (player.Device.isLoggedGoogle, player.Device.idGoogle) = (true, Id);

    /// <summary>The account as it is now.</summary>
    public static string Packed()
    {
        var all = new AllDataSaving();
        all.InitData();
        return StringCompressor.CompressString(Records.Write(all));
    }

    /// <summary>The question between the heroes here and those of a copy.</summary>
    public static ChangeHeroesCard Question => PopupManager.Instance.GetPoup<ChangeHeroesCard>(PopupType.ChangeHeroes)!;

    public static void Bring(string packed) => Cloud.Restore(new(packed), 7, Seal);
}
