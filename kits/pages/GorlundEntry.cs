using System.Collections;

namespace Tovana.Modules.Common.Gorlund;

/// <summary>A lecture of numbered pages that lie side by side. Its node is named after it.</summary>
public abstract class GorlundEntry : AbstractEntry, IGorlund
{
    public const float StageWidth = 2400, SlideDuration = 1.5f;

    private const float MusicFadeSeconds = 1;

    /// <summary>The page that is open, counted from 1.</summary>
    public int stageNum = 1;

    public List<Node> stages = [];

    /// <summary>The keys of the sounds at the end of a page and of the lecture.</summary>
    public string stageClearSound = "", lectureClearSound = "";

    /// <summary>What lives as long as the lecture.</summary>
    protected readonly CompositeDisposable disposer = new();

    public int StageIndex => stageNum - 1;

    /// <summary>Opens one page and closes all others.</summary>
    public void ActiveStage(int num)
    {
        for (var i = 0; i < stages.Count; i++)
            stages[i].IsSwitchedOn = i == num - 1;
    }

    public static void RemoveAllChildrenIn(Node transform)
    {
        foreach (var child in transform.Children.ToArray())
            child.Destroy();
    }

    public void PlayStageClearSound(Action? callback = null) => SoundLoader.PlayFromKey(stageClearSound, callback);

    public void PlayLectureClearSound(Action? callback = null) => SoundLoader.PlayFromKey(lectureClearSound, callback);

    /// <summary>Calls something later, unless the lecture is over by then.</summary>
    public void StartCoroutineWithDelay(float delay, Action? action) => this.StartRoutine(WaitAndThen(delay, action));

    public static IEnumerator WaitAndThen(float sec, Action? callback)
    {
        yield return Yield.Seconds(sec);
        callback?.Invoke();
    }

    public T GetCurrentStageItem<T>(IReadOnlyList<T> list) => list[StageIndex];

    /// <summary>How the lecture's end is celebrated.</summary>
    protected virtual LectureStateCompleteTemp Farewell => LectureStateCompleteTempType.Temp1;

    protected override void OnStart() => StartUp(Load, disposer).Forget();

    protected override void SceneTransitionFadeInStart() => SoundLoader.PlayBgm(MusicFadeSeconds);

    /// <summary>All is loaded: the first page can be prepared.</summary>
    protected abstract void Begin();

    protected override void RequestKillLectureSync()
    {
        base.RequestKillLectureSync();
        disposer.Dispose();
    }

    protected abstract void CompleteLecture();

    private async Task Load()
    {
        var code = Node.Name;
        await InitializeEntry(code);
        var loader = Node.Find<MonoLectureResourceLoader>()!;
        disposer.Add(Disposable.Create(loader.Unload));
        await loader.Load(code);
        CreateStageProgress(stages.Count);
        _lectureStateCompleteTempOption = new LectureStateCompleteTempOption { temp = Farewell };
        SceneReadyComplete();
        Begin();
    }
}
