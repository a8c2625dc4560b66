using Tovana.Lobby.Entry.Script;

namespace Tovana.Lobby.WebGLEntry.Scripts;

/// <summary>
/// Starts the app on a web page. There is no splash and no home: the page names a lecture, and that opens. What goes wrong is told to the
/// page, which has popups of its own.
/// </summary>
public sealed class WebGLEntryMain : Component
{
    private const float Begun = 10, Loaded = 100;

    private readonly TaskCompletionSource<bool> _ready = new();

    /// <summary>The page's lectures, as a server would send them.</summary>
    public string curriculumJson = "";

    private static GameDataManager Data => GameDataManager.Instance;

    /// <summary>Called by the page, perhaps before the app is ready: then the lecture opens as soon as it is.</summary>
    public void StartLecture(string sceneName) => Start(sceneName).Forget();

    protected override void OnCreate() => Initialize().Forget();

    private static void Fail(string reason)
    {
        FWDebug.LogWarning($"[WebGLEntryMain] {reason}");
        APIManager.Instance.WebGLEntryAPI.InvokeShowErrorPopup();
    }

    private async Task Initialize()
    {
        await GameMainManager.InitializeAndDefaultSetting();
        try
        {
            Data.SetWebGLCurriculumListData(curriculumJson);
            await GameMainManager.Instance.DefaultGameDataInit();
            _ready.SetResult(true);
        }
        catch (Exception error)
        {
            Fail($"{error}");
            _ready.SetResult(false);
        }
    }

    private async Task Start(string sceneName)
    {
        if (!await _ready.Task)
            Fail($"\"{sceneName}\" can't be played: the app has not started.");
        else if (Data.GetSceneDataInfo(sceneName, SceneDataType.Curriculum) is { } lecture)
        {
            // First: the change of scenes asks for free room, too, and would count what is on its way once more.
            await LoadDefaultCommonAsset();
            GameMainManager.Instance.NextScene(lecture);
        }
        else
            Fail($"The page asks for \"{sceneName}\", which nobody knows.");
    }

    /// <summary>The lecture opens all the same: it may need nothing of what is missing.</summary>
    private static async Task LoadDefaultCommonAsset()
    {
        try
        {
            await GameMainManager.Instance.DefaultCommonAsset(null, EntryMain.Refuse, Begun, Loaded);
        }
        catch (ManagerException error)
        {
            Fail($"{error.ErrorType}: {error.Message}");
        }
    }
}
