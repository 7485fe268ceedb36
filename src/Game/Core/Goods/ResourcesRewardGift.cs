namespace Game;

/// <summary>A reward drawn between two ends that both grow with a level.</summary>
public class ResourcesRewardGift : ItemBase
{
    public ValueDuo minValue = new(), maxValue = new();

    public ResourcesRewardGift() { }

    /// <summary>kind:id:base~step:base~step. What can't be read is logged and keeps its zeros.</summary>
    public ResourcesRewardGift(string data)
    {
        try
        {
            var fields = new TextFields(data);
            type = fields.Name<TypeResources>();
            id = fields.NumberOrName<TypeResourcesValue>();
            minValue = new(fields.Text());
            maxValue = new(fields.Text());
        }
        catch (Exception error)
        {
            Log.Error(error.ToString());
        }
    }

    /// <summary>The upper end is left out.</summary>
    public int GetRandomValue(int level) => RandNumber.Random(minValue.At(level), maxValue.At(level));
}
