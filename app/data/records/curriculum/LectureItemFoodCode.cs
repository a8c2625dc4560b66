namespace Tovana.Common.Script.Manager.GameData;

/// <summary>Rewards to eat.</summary>
public static class LectureItemFoodCode
{
    public const string FOOD1 = "FOOD1", FOOD2 = "FOOD2", FOOD3 = "FOOD3", FOOD4 = "FOOD4", FOOD5 = "FOOD5";
    public const string FOOD6 = "FOOD6", FOOD7 = "FOOD7", FOOD8 = "FOOD8", FOOD9 = "FOOD9", FOOD10 = "FOOD10";

    /// <summary>All of them, in the order of the days.</summary>
    public static IReadOnlyList<string> values { get; } = [FOOD1, FOOD2, FOOD3, FOOD4, FOOD5, FOOD6, FOOD7, FOOD8, FOOD9, FOOD10];
}
