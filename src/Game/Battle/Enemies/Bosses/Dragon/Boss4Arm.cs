/*
 * Attack plays the clip on this arm's track and turns its damage on; the Ended notice for that
 * track turns it off again.
 */
namespace Game;

/// <summary>An arm of the five-headed boss. It strikes whoever comes near.</summary>
public class Boss4Arm : Component
{
    public int trackId;
    public string a_attack = "";
    public Figure skeleton = null!;
    public SceneObject damageController = null!;

    protected override void OnCreated() => skeleton.Ended.Add(this, EndAnimation);

    protected override void OnShown() => damageController.On = false;

    void EndAnimation(TrackEntry entry)
    {
        if (entry.Track == trackId) damageController.On = false;
    }

    public void Attack()
    {
        skeleton.Play(trackId, a_attack);
        // Comes after Play, as a clip that gives way may raise Ended and turn this off.
        damageController.On = true;
    }

    public void Stop() => skeleton.Clear(trackId);
}
