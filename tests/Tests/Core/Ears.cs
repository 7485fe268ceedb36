/// <summary>Hears what the game lets hear besides its music.</summary>
sealed class Ears
{
    readonly float[] part = new float[1024];

    /// <param name="expected">Made before: here seconds pass in a moment, and it would come late.</param>
    public Ears(string expected)
    {
        Application.State<Mixer>()["audioBGM"] = -80;
        Assets.Get<Sound>(expected)!.Prepare().Wait();
        Hear();
    }

    public bool Hear()
    {
        Application.State<Mixer>().Mix(part);
        return Array.Exists(part, static sample => sample != 0);
    }
}
