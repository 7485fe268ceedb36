namespace Engine;

interface ILaidOut
{
    void LayOutAgain();
}

/// <summary>What wants to be laid out when the rules of the frame are done.</summary>
sealed class Layouts
{
    List<Component> due = [], now = [];

    public static void Add<T>(T layout) where T : Component, ILaidOut
    {
        var due = Application.State<Layouts>().due;
        if (!due.Contains(layout)) due.Add(layout);
    }

    public void Run()
    {
        (now, due) = (due, now);
        foreach (var component in now)
            if (!component.Gone) Guard.Run(component, static c => ((ILaidOut)c).LayOutAgain());
        now.Clear();
    }
}
