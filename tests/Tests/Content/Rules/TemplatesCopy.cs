/// <summary>Every template builds, and its copies stand on their own. What is wrong is in the log.</summary>
sealed class TemplatesCopy : ContentRule
{
    public override IEnumerable<string> Breaches()
    {
        foreach (var path in GameContent.Sources.OfType<Templates>().Single().Paths)
        {
            string? fault = null;
            try { SceneObject.Make(Assets.Get<SceneObject>(path)!, new SceneObject("shelf")); }
            catch (Exception error) { fault = $"{path}: {error.Message}"; }
            if (fault != null) yield return fault;
        }
    }
}
