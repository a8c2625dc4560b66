namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>All rewards that there are.</summary>
public static class HomeMain_RewardData
{
    private static readonly HomeMain_RewardItemInfo[] s_rewardItemInfos =
    [
        new("apple", LectureItemFoodCode.FOOD1, "red-apple"),
        new("cake", LectureItemFoodCode.FOOD2, "shortcake"),
        new("carrot", LectureItemFoodCode.FOOD3, "carrot"),
        new("donut", LectureItemFoodCode.FOOD4, "doughnut"),
        new("grape", LectureItemFoodCode.FOOD5, "grapes"),
        new("icecream", LectureItemFoodCode.FOOD6, "soft-ice-cream"),
        new("muffin", LectureItemFoodCode.FOOD7, "cupcake"),
        new("watermelon", LectureItemFoodCode.FOOD8, "watermelon"),
        new("balloon", LectureItemFoodCode.FOOD9, "balloon"),
        new("bubble", LectureItemFoodCode.FOOD10, "bubbles"),
        new("kickboard", LectureItemOrnamentCode.ORNAMENT1, "kick-scooter", 460),
        new("flower", LectureItemOrnamentCode.ORNAMENT2, "sunflower", 360),
        new("guitar", LectureItemOrnamentCode.ORNAMENT3, "guitar", 400),
        new("tent", LectureItemOrnamentCode.ORNAMENT4, "tent", 620),
        new("trumpet", LectureItemOrnamentCode.ORNAMENT5, "trumpet", 360),
    ];

    /// <summary>The kind of a reward, or null when nobody knows it.</summary>
    public static HomeMain_RewardItemInfo? GetRewardItemInfo(LectureItemDataInfo? item) =>
        Array.Find(s_rewardItemInfos, info => info.Code.Equals(item?.code, StringComparison.OrdinalIgnoreCase));
}
