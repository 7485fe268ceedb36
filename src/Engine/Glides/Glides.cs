namespace Engine;

/// <summary>All running glides, in order of start.</summary>
sealed class Glides
{
    readonly List<Glide> running = [], arrived = [];

    public void Add(Glide glide) => running.Add(glide);

    /// <summary>One that may still be running.</summary>
    public void AddAgain(Glide glide)
    {
        if (!running.Contains(glide)) running.Add(glide);
    }

    public void Advance(Clock clock)
    {
        running.RemoveAll(static g => g.Grouped || g.IsDone);
        var count = running.Count;
        for (var i = 0; i < count; i++)
        {
            var glide = running[i];
            // A glide asked for in this frame starts from here: it ends with a wait of the same length.
            if (glide.Since < clock.FrameNumber) glide.Time += Pace.Step(glide.Target, glide.RealTime);
            try { glide.Show(glide.Time + Clock.Slack >= glide.Length ? glide.Length : glide.Time); }
            catch (Exception error)
            {
                Log.Exception(error);
                glide.Stop();
            }
        }
    }

    public void Arrived(Glide glide) => arrived.Add(glide);

    /// <summary>Once everything has moved.</summary>
    public void TellArrivals()
    {
        for (var i = 0; i < arrived.Count; i++) Guard.Run(arrived[i], static g => g.TellArrival());
        arrived.Clear();
    }

    public void Stop(SceneObject target, bool below)
    {
        foreach (var glide in running) glide.StopFor(target, below);
    }
}
