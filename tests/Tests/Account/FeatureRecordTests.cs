/// <summary>A feature brings its own record, and nobody else knows of it.</summary>
public class FeatureRecordTests
{
    class HuntSave
    {
        public int boars;
        public List<string> trophies = [];
    }

    /// <summary>
    /// Asks the account anew each time, because a copy or a restart puts another record in its
    /// place.
    /// </summary>
    static HuntSave Hunted => Hub.dataAccount!.Of<HuntSave>();

    [Fact]
    public void It_is_there_again_after_the_game_was_killed()
    {
        using var player = new Player();
        Hunted.boars = 3;
        Hunted.trophies.Add("tusk");
        player.ReturnKilled();
        Assert.Equal((3, "tusk"), (Hunted.boars, Hunted.trophies.Single()));
    }

    /// <summary>Also when nobody has asked for it since the start.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_copy_brings_it_along_and_replaces_the_one_that_is_there(bool isAsleep)
    {
        string packed;
        // The first player has to be disposed before the second starts, since both are reached
        // through the same static Hub.
        using (var old = Player.InMenu())
        {
            old.SignIn();
            Hunted.boars = 3;
            // After this restart nothing has asked for the record yet, so packing must find it in
            // what was saved.
            if (isAsleep) old.ReturnKilled();
            packed = Copies.Packed();
        }
        using var player = Player.InMenu();
        player.SignIn();
        var before = Hunted;
        Copies.Bring(packed);
        // This writes to the record from before the copy. If it were still in use or saved later,
        // the 9 would displace the 3.
        before.boars = 9;
        player.Game.Run(4);
        Assert.Equal(3, Hunted.boars);
        // A copy without the entry must clear the record, not leave the old 3 standing.
        Copies.Bring(Without(packed));
        Assert.Equal(0, Hunted.boars);
    }

    /// <summary>As an account that never hunted would be.</summary>
    static string Without(string packed)
    {
        var all = Records.Read<AllDataSaving>(StringCompressor.DecompressString(packed));
        all.listDataSaving.RemoveAll(static entry => entry.key.EndsWith(nameof(HuntSave), StringComparison.Ordinal));
        return StringCompressor.CompressString(Records.Write(all));
    }
}
