/// <summary>Runs every rule on all content. The first thing to run after a change there.</summary>
public class ContentCheck
{
    public static TheoryData<Type> Rules =>
        [.. typeof(ContentRule).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(ContentRule))).OrderBy(type => type.Name)];

    [Theory, MemberData(nameof(Rules))]
    public void Content_keeps_the_rule(Type rule)
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        var breaches = new List<string>();
        game.Application.Log.Output = breaches.Add;
        breaches.AddRange(((ContentRule)Activator.CreateInstance(rule)!).Breaches());
        Assert.True(breaches.Count == 0, string.Join('\n', breaches));
    }
}
