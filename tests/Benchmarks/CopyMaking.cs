/// <summary>The frame in which a silent copy of a full account is made.</summary>
static class CopyMaking
{
    public static double Milliseconds()
    {
        using var game = Headless.Start(1, [.. Content.GameContent.Sources]);
        FullAccount.Make();
        var seal = new CopySeal("1234567890", CopySecret.Own);
        _ = seal.Place;
        return Median.Of(100, () =>
        {
            var all = new AllDataSaving();
            all.InitData();
            seal.Close(StringCompressor.CompressString(Records.Write(all)));
        });
    }
}
