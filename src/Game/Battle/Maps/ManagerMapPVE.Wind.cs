/*
 * Runs an endless coroutine on wind maps: 2 to 4 seconds of calm, then a gust of 6 seconds to a
 * random side. Each phase sets mapSpeed, which getRatioSpeed feeds into the fighters' pace, and
 * tells the scenery and the controls.
 */
namespace Game;

/// <summary>Maps with wind: calm and gusts in turn.</summary>
public partial class ManagerMapPVE
{
    const float ShortestCalm = 2, LongestCalm = 4, GustSpeed = 0.5f;
    public const float GustTime = 6;

    public ControlWindInGame? controlRain;

    protected override void OnStarted()
    {
        base.OnStarted();
        if (typeGround == TypeGround.Wind) Run(Blow());
    }

    IEnumerator<Wait> Blow()
    {
        while (true)
        {
            mapSpeed = 0;
            controlRain?.StopWind();
            ControlUIModeBase.controls?.ShowWind(false);
            yield return Wait.Seconds(RandNumber.Random(ShortestCalm, LongestCalm));
            var isWindLeft = RandNumber.Random(0, 2) == 0;
            // Left is negative, in keeping with the rule that mapSpeed above 0 blows to the right.
            mapSpeed = isWindLeft ? -GustSpeed : GustSpeed;
            controlRain?.ChangeWind(isWindLeft);
            ControlUIModeBase.controls?.ChangeWind(isWindLeft);
            ControlUIModeBase.controls?.ShowWind(true);
            yield return Wait.Seconds(GustTime);
        }
    }
}
