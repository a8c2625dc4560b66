namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <summary>A stage made of others, which play one after the other. Groups may hold groups.</summary>
public class StageGroupBase<T> : StageBase, IStageGroup where T : StageBase
{
    /// <summary>The stages in their order.</summary>
    public List<T> stages = [];

    /// <summary>Further nodes whose parts want what all stages share.</summary>
    public List<Node> needShareGameObjects = [];

    public IStageController<T> StageController { get; protected set; } = null!;

    /// <summary>Those whose turn comes. Each has its record.</summary>
    protected virtual IList<T> Played => stages;

    public virtual int StageCount => Played.Count;

    public virtual float ChangeSeconds => 0;

    /// <summary>The number of stages below a group, without the groups themselves.</summary>
    public static int SearchStageCount(StageGroupBase<T> rootGroup) => rootGroup.Records().Count();

    /// <summary>How many records each stage below the group has, in their order.</summary>
    internal IEnumerable<int> Records() => Played.SelectMany(static stage => stage is StageGroupBase<T> group ? group.Records() : [stage.records]);

    public override void Initialize(string resourceCode, ShareData? share)
    {
        if (IsInitialized)
            return;
        (IsInitialized, ResourceCode) = (true, resourceCode);
        LinkShareData(share);
        InitializeStageController();
    }

    public override void LinkShareData(ShareData? share)
    {
        shareData = share;
        if (share is null)
            return;
        foreach (var part in needShareGameObjects.SelectMany(static node => node.Components.OfType<INeedShareData>()))
            part.LinkShareData(share);
    }

    public override async Task Load(string resourceCode, Action<float>? onProgressChange = null)
    {
        LoadState = ResourceLoadState.Loading;
        try
        {
            if (StageController.StageContainer.GetStage(FirstStageIndex()) is { } first)
                await StageController.InitializeAndLoadStage(first);
        }
        catch (Exception error)
        {
            // It is tried once more when its turn comes, and left out when that fails, too.
            Game.Current.Log.Exception(error, $"{this}");
        }
        await base.Load(resourceCode, onProgressChange);
    }

    /// <summary>Its first stage comes with it: it is seen as soon as a cover fades, and before its turn.</summary>
    public override void ActivateStage()
    {
        base.ActivateStage();
        if (StageController?.StageContainer is { CurrentStage: null } own && own.GetStage(FirstStageIndex()) is { LoadState: ResourceLoadState.Loaded } first)
            first.ActivateStage();
    }

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        base.ActivateStage();
        if (StageController.StageContainer.GetStage(FirstStageIndex()) is null)
            GoOn().Forget();
        else
            StageController.StartStage(FirstStageIndex());
    }

    public override void Dispose()
    {
        StageController?.Release();
        base.Dispose();
    }

    protected virtual void InitializeStageController()
    {
        StageController = CreateStageController();
        StageController.StageStartEvent += OnStageStart;
        StageController.StageCompleteEvent += OnStageComplete;
    }

    protected virtual IStageController<T> CreateStageController() =>
        new StageController<T>(ResourceCode, shareData, CreateStageTransition(), new StageContainer<T>(Played));

    /// <summary>How the group changes from one stage to the next.</summary>
    protected virtual IStageTransition<T> CreateStageTransition() => new StageTransition<T>();

    protected virtual void OnStageStart(T stage) { }

    protected virtual void OnStageComplete(T stage) => GoOn().Forget();

    protected virtual int FirstStageIndex() => 0;

    private async Task GoOn()
    {
        // Whoever records the stage's end does so before the next one begins.
        await Wait.EndOfFrame(Lifetime.Token);
        if (StageController.StageContainer.HasNextStage())
            StageController.StartNextStage();
        else
            CompleteStage();
    }
}
