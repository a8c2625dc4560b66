namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The home screen, and where the child was in it.</summary>
public sealed class HomeDataInfo : SceneDataInfo
{
    private const float Top = 1;

    public HomeDataInfo() => (courseCode, resourceCode, backgroundColor) = ("HomeMain", "HomeMain", "#FAFFF3");

    public HomeViewType homeViewType { get; private set; }
    public HomeOverAllViewDataInfo? homeOverAllViewDataInfo { get; private set; }

    /// <summary>How far each view was scrolled, from 0 at the bottom to 1 at the top.</summary>
    public Dictionary<HomeViewType, float> homeMainScrollNormalizedPosDict { get; } = [];

    /// <summary>The age whose series the home screen shows.</summary>
    public EKidLevel curationKidLevel { get; set; }

    /// <summary>The series that was opened last.</summary>
    public int CurrentCurationOrder { get; set; }

    public override void SetIsCompletedByClient(bool isComplete) { }

    /// <summary>Begins anew for a child of this age.</summary>
    public void ResetData(EKidLevel kidLevel)
    {
        homeViewType = HomeViewType.HomeMain;
        homeOverAllViewDataInfo = new HomeOverAllViewDataInfo
        {
            level = kidLevel.ToKidLevel(),
            category = kidLevel == EKidLevel.SchoolCourse ? OverAllViewCategoryType.Coding : OverAllViewCategoryType.Math,
        };
        ClearScrollNormalizedPosDict();
        (curationKidLevel, CurrentCurationOrder) = (kidLevel, 0);
    }

    public void SetHomeViewType(HomeViewType pHomeViewType) => homeViewType = pHomeViewType;

    public void SetHomeOverAllViewLevelData(string? level)
    {
        if (!string.IsNullOrEmpty(level) && homeOverAllViewDataInfo is { } shown)
            shown.level = level;
    }

    public void SetHomeOverAllViewCategoryData(string? category)
    {
        if (!string.IsNullOrEmpty(category) && homeOverAllViewDataInfo is { } shown)
            shown.category = category;
    }

    public void SetHomeMainScrollNormalizedPos(HomeViewType viewType, float normalizedPos) => homeMainScrollNormalizedPosDict[viewType] = normalizedPos;

    /// <summary>Changes the place of a view that has one.</summary>
    public void ResetHomeMainScrollNormalizedPos(HomeViewType viewType, float normalizedPos)
    {
        if (homeMainScrollNormalizedPosDict.ContainsKey(viewType))
            SetHomeMainScrollNormalizedPos(viewType, normalizedPos);
    }

    /// <summary>Scrolls a view to where the child left it, or to its top.</summary>
    public void SetScrollNormalizedPosByHomeDataInfo(ScrollView? scrollRect, HomeViewType viewType)
    {
        if (scrollRect is not null)
            scrollRect.Position = scrollRect.Position with { Y = homeMainScrollNormalizedPosDict.GetValueOrDefault(viewType, Top) };
    }

    public void ClearScrollNormalizedPosDict() => homeMainScrollNormalizedPosDict.Clear();
}
