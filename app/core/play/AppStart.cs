using EditorTool.ProjectManage;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Manager.Home;
using Tovana.CommonManager.GameData.ScriptableObjects;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager;

/// <summary>Starts the app in a game.</summary>
public static class AppStart
{
    /// <summary>The first-run intro comes with the app, too.</summary>
    private static readonly ResourceDataInfo s_intro = new("Intro", "Intro", "Intro_0", []);

    /// <summary>Makes everything known that the app may load, and starts its managers. Without a host, its double answers.</summary>
    public static async Task Begin(Game game, Func<Node, AbstractNativeAPI>? host, IReadOnlyList<Lecture> lectures)
    {
        Register(game, host, lectures);
        await GameMainManager.Boot();
        await LoadLists();
    }

    /// <summary>Makes everything known that the app may load.</summary>
    public static void Register(Game game, Func<Node, AbstractNativeAPI>? host, IReadOnlyList<Lecture> lectures)
    {
        Fonts.AddTo(game);
        MainTexts.AddTo(game);
        CommonSounds.AddTo(game);
        BareHome.AddTo(game);
        LectureThumbnails.AddTo(game);
        if (host is not null)
            game.Services.Set(new HostBinding(host));
        foreach (var lecture in lectures)
            lecture.AddTo(game);
        game.Assets.Add(LectureResourceDataTable.Address, () => new LectureResourceDataTable(
            [.. lectures.Select(static lecture => new ResourceDataInfo(lecture.Code, lecture.Code, lecture.Title, [.. lecture.Videos.Keys])), s_intro]));
        new Node(nameof(LectureBasicDataContainer)).Add<LectureBasicDataContainer>(container => container.table = LectureBasicDataTable.Of(lectures));
    }

    /// <summary>Asks for the lectures of the child who plays, and for those that it likes.</summary>
    public static async Task LoadLists()
    {
        var data = GameDataManager.Instance;
        await Task.WhenAll(Load(data.GetCurriculumListData()), Load(data.GetOverallListData()));
        await data.GetBookmarkSceneDataInfoList();
    }

    private static async Task Load(Task list)
    {
        try
        {
            await list;
        }
        catch (APIException error)
        {
            // The last list that was kept serves as well.
            Game.Current.Log.Warning($"[AppStart] {error.Message}");
        }
    }

    /// <summary>Opens a lecture; home when nobody knows it.</summary>
    /// <param name="isExtra">Whether it is played beside the games of the day, and is none of them.</param>
    public static void Open(string code, bool isExtra = false) => GameMainManager.Instance.NextScene(Find(code, isExtra));

    /// <summary>Most lectures belong to a day; some are only in the list of all, and what maintainers play is in neither.</summary>
    private static SceneDataInfo Find(string code, bool isExtra)
    {
        var data = GameDataManager.Instance;
        if (code.Equals(data.introDataInfo.courseCode, StringComparison.OrdinalIgnoreCase))
            return data.introDataInfo;
        code = code.ToUpperInvariant();
        return (isExtra ? data.GetSceneDataInfo(code, SceneDataType.OverAll) : null) ?? data.GetSceneDataInfo(code, SceneDataType.Curriculum)
            ?? data.GetSceneDataInfo(code, SceneDataType.OverAll) ?? PlayModeLectureBasicDataManager.FindSceneDataInfo(code) ?? data.homeDataInfo;
    }
}
