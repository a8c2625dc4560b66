using Tovana.Common.Script.BaseFramework.Lecture.Permission;

namespace Tovana.Common.Script.BaseFramework.Lecture;

/// <summary>
/// The entry of a lecture: loads what it needs, runs its stages, keeps a record of each, and ends the lecture after the last.
/// </summary>
public abstract partial class EntryBase<T> : AbstractEntry where T : StageBase
{
    /// <summary>The group that holds all stages.</summary>
    public StageGroupBase<T> stageGroup = null!;

    /// <summary>The key of the lecture's scene and its sounds.</summary>
    public string resourceCode = "";

    /// <summary>Whether the lecture chooses its own celebration.</summary>
    public bool customCompleteTempOption;
    public bool useRandomParticle = true;
    public string lectureCompleteOptionName = nameof(LectureStateCompleteTempType.AllTemp);
    public float lectureCompleteSeqDuration = 4;

    /// <summary>Whether several fingers count.</summary>
    public bool multiTouchEnabled;

    /// <summary>Whether the lecture itself says which stages share a record.</summary>
    public bool customStageProgressIndex;

    public MonoLectureResourceLoader? resourceLoader;

    /// <summary>What the family is asked before anything is seen, while it may still sit beside the child: whether the lecture may see, hear or keep photos.</summary>
    public IReadOnlyList<ICheckPermission> permissions = [];

    protected readonly CompositeDisposable disposer = [];
    protected readonly Stack<StageGroupBase<T>> stageGroupStack = new();
    protected StageProgressIndexer stageProgressIndexer;
    protected ShareData shareData = null!;
    protected bool isShowingStageStateView;
    private IStageEventObserver[] _stageEventObservers = [];

    public override void Dispose()
    {
        disposer.Dispose();
        base.Dispose();
    }

    protected override void OnCreate() => StartUp(Prepare, disposer).Forget();

    protected virtual void SettingLectureCompleteTempOption()
    {
        if (!customCompleteTempOption)
            return;
        _lectureStateCompleteTempOption = new LectureStateCompleteTempOption
        {
            temp = useRandomParticle
                ? Game.Random.Pick(LectureStateCompleteTempType.AllTemp)
                : typeof(LectureStateCompleteTempType).GetProperty(lectureCompleteOptionName)?.GetValue(null) as LectureStateCompleteTemp,
            lifeTime = lectureCompleteSeqDuration,
        };
    }

    protected virtual async Task ResourceLoad()
    {
        resourceLoader ??= Node.Get<MonoLectureResourceLoader>();
        if (resourceLoader is not { } loader)
            return;
        // Tied before it loads: a lecture that fails half-way gives everything back, too.
        disposer.Add(Disposable.Create(loader.Unload));
        await loader.Load(resourceCode);
    }

    protected virtual void InitializeSync()
    {
        shareData = Node.Get<ShareData>() ?? throw new InvalidOperationException($"{resourceCode} has no share data beside its entry.");
        shareData.Initialize();
        var before = Game.Input.IsMultiTouch;
        Game.Input.IsMultiTouch = multiTouchEnabled;
        var input = Game.Input;
        disposer.Add(Disposable.Create(() => input.IsMultiTouch = before));
        _stageEventObservers = [.. Node.FindAll<IStageEventObserver>(Among.Active)];
        foreach (var observer in _stageEventObservers)
            observer.OnInitializeEntry(this);
    }

    /// <summary>Whatever else a lecture prepares before it is shown.</summary>
    protected virtual async Task InitializeAsync()
    {
        foreach (var permission in permissions)
            await permission.CheckPermission();
    }

    protected virtual void InitializeStage()
    {
        stageGroup.Initialize(resourceCode, shareData);
        stageGroupStack.Push(stageGroup);
        SetUpStageProgressIndexer();
        AddStageControllerEvents(stageGroup.StageController);
        CreateStageProgress(stageProgressIndexer.Length);
    }

    protected virtual void AddStageControllerEvents(IStageController<T> controller)
    {
        controller.StageTransition.OnStageTransitionStart += OnStageTransitionStart;
        controller.StageTransition.OnStageTransitionEnd += OnStageTransitionEnd;
        controller.StageStartEvent += OnStageStart;
        controller.StageCompleteEvent += OnStageComplete;
    }

    protected virtual void RemoveStageControllerEvents(IStageController<T> controller)
    {
        controller.StageTransition.OnStageTransitionStart -= OnStageTransitionStart;
        controller.StageTransition.OnStageTransitionEnd -= OnStageTransitionEnd;
        controller.StageStartEvent -= OnStageStart;
        controller.StageCompleteEvent -= OnStageComplete;
    }

    protected override void SceneTransitionFadeInStart()
    {
        base.SceneTransitionFadeInStart();
        OnSceneTransitionFadeInStart();
    }

    protected virtual void OnSceneTransitionFadeInStart() => PlayBGM();

    /// <summary>The first stage begins when the child can see it.</summary>
    protected override void SceneTransitionFadeInEnd()
    {
        base.SceneTransitionFadeInEnd();
        StartRootStage();
    }

    protected virtual void PlayBGM() => SoundLoader.PlayBgm();

    protected virtual void StartRootStage() => stageGroup.StartStage(OnRootStageComplete);

    protected virtual void OnStageTransitionStart(T? beforeStage, T afterStage)
    {
        // With a group go those that were its last stages.
        while (beforeStage is StageGroupBase<T> before && stageGroupStack.Contains(before))
            RemoveStageControllerEvents(stageGroupStack.Pop().StageController);
        if (afterStage is StageGroupBase<T> after)
        {
            stageGroupStack.Push(after);
            AddStageControllerEvents(after.StageController);
        }
        else if (afterStage is IStageGroup)
        {
            FWDebug.LogError($"{afterStage} is no stage of this group's type.");
        }
        else
        {
            Number(afterStage);
            shareData.currentStageData = afterStage;
            afterStage.AllDone = () => OnAllDone(afterStage);
            HideStageStateViewIfNotProgressStage(beforeStage, afterStage);
        }
        foreach (var observer in _stageEventObservers)
            if (observer.Alive())
                observer.OnStageTransitionStart(beforeStage, afterStage);
    }

    protected virtual void OnStageTransitionEnd(T? beforeStage, T afterStage)
    {
        if (afterStage is not IStageGroup)
            ShowStageStateViewIfProgressStage(beforeStage, afterStage);
    }

    protected virtual void OnRootStageComplete(ISharedStageData stageData)
    {
        // Where no stage could be played there is nothing to celebrate.
        if (shareData.currentStageData is null)
            ForcedCompleteEntry();
        else
            End().Forget();
    }

    /// <summary>The child has finished the lecture.</summary>
    protected virtual void LectureComplete() => CompleteEntry(true);

    protected override void RequestKillLectureSync()
    {
        base.RequestKillLectureSync();
        OnRequestKillLectureSync();
    }

    protected virtual void OnRequestKillLectureSync()
    {
        stageGroup.Unload();
        stageGroupStack.Clear();
        disposer.Dispose();
    }

    /// <summary>A lecture of one stage shows no marks.</summary>
    protected override void SettingStageStateView()
    {
        if (stageGroup.StageCount > 1)
            base.SettingStageStateView();
    }

    /// <summary>Takes the marks also for a lecture of one stage.</summary>
    protected void CallBaseSettingStageStateView() => base.SettingStageStateView();

    protected override void InitStageStateView(int stageLength) => _stageStateView?.Init(stageLength);

    protected override Task ShowStageStateView(float duration) =>
        stageProgressIndexer.Length > 1 ? CallBaseShowStageStateView(duration) : Task.CompletedTask;

    /// <summary>Shows the marks also for a lecture of one record.</summary>
    protected Task CallBaseShowStageStateView(float duration)
    {
        isShowingStageStateView = true;
        return base.ShowStageStateView(duration);
    }

    protected override Task HideStageStateView(float duration)
    {
        isShowingStageStateView = false;
        return base.HideStageStateView(duration);
    }

    protected virtual void ShowStageStateViewIfProgressStage(T? beforeStage, T afterStage)
    {
        if (!isShowingStageStateView && stageProgressIndexer.Includes(afterStage.StartIndex))
            ShowStageStateView(0).Forget();
    }

    protected virtual void HideStageStateViewIfNotProgressStage(T? beforeStage, T afterStage)
    {
        if (isShowingStageStateView && !stageProgressIndexer.Includes(afterStage.StartIndex))
            HideStageStateView(0).Forget();
    }

    private async Task End()
    {
        await SayLastWords();
        LectureComplete();
    }

    private async Task Prepare()
    {
        await InitializeEntry(resourceCode);
        SettingLectureCompleteTempOption();
        await ResourceLoad();
        InitializeSync();
        await InitializeAsync();
        InitializeStage();
        await stageGroup.Load(resourceCode);
        SceneReadyComplete();
    }
}
