namespace Tovana.Modules.Common.Gorlund.Clickable;

/// <summary>Something on a page that wants to be tapped a number of times.</summary>
public sealed class ClickableObjectInfo(int id, int value, int goalValue, SkeletonRenderer ani)
{
    /// <summary>The number that stands for the background.</summary>
    public const int Background = 11;

    public int Id => id;

    /// <summary>How often it was tapped.</summary>
    public int Value { get; set; } = value;

    public int GoalValue => goalValue;
    public SkeletonRenderer Ani => ani;

    public static ClickableObjectInfo Create(int id, int value, int goalValue, SkeletonRenderer ani) => new(id, value, goalValue, ani);

    public void Clicked(int value = 1) => Value += value;

    public bool IsGoalAchived() => Value >= GoalValue;
}
