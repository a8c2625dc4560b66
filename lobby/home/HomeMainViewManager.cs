namespace Tovana.Lobby.HomeMain.Views;

/// <summary>
/// Holds the views of the home screen, tells them how much room there is, and carries their wishes to the entry: views never act on
/// each other.
/// </summary>
public sealed class HomeMainViewManager : SingleUINavigation, IDisposable
{
    public const float CanvasHeight = 1080;
    private const float Narrowest = 1440, Widest = 2400, WideFrom = 1800, TabletContent = 1314, WideContent = 1650;

    public HomeMainEntry Entry => field ??= Node.FindAbove<HomeMainEntry>()!;

    /// <summary>A lecture was picked.</summary>
    public Subject<SceneDataInfo> lectureDataInfo { get; } = new();

    /// <summary>Another view is wanted.</summary>
    public Subject<HomeViewType> homeDataInfo { get; } = new();

    /// <summary>The curriculum of another age is wanted, by its code.</summary>
    public Subject<string> onRequestCurriculum { get; } = new();

    /// <summary>Parents are to sign a round of the curriculum, by its number.</summary>
    public Subject<int> onRequestProtectorSign { get; } = new();

    public float CanvasWidth => Math.Clamp(Node.Rect!.Size.X, Narrowest, Widest);

    /// <summary>Whether the screen is shaped like a tablet's: then fewer cards stand side by side.</summary>
    public bool IsTargetTablet => CanvasWidth < WideFrom;

    /// <summary>How wide the content of a view is; it stands in the middle.</summary>
    public float ContentWidth => IsTargetTablet ? TabletContent : WideContent;

    /// <summary>How many cards stand side by side.</summary>
    public int Columns => IsTargetTablet ? 4 : 5;

    public Task ShowAsync(HomeViewType homeViewType) => ShowAsync($"{homeViewType}");

    /// <summary>The view of this class.</summary>
    public T View<T>() where T : HomeMain_View => Views.OfType<T>().Single();

    /// <summary>Keeps the parents' signature under a round, when there is one.</summary>
    public static void OnRequestProtectorSignCompleted(int round, string? urlIfFirst)
    {
        if (!string.IsNullOrWhiteSpace(urlIfFirst) && GameDataManager.Instance.CurriculumListDataInfo?.curriculum.ElementAtOrDefault(round - 1) is { } signed)
            signed.signature = urlIfFirst;
    }

    public void Dispose()
    {
        lectureDataInfo.Dispose();
        homeDataInfo.Dispose();
        onRequestCurriculum.Dispose();
        onRequestProtectorSign.Dispose();
    }
}
