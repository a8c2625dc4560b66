namespace Tovana.SchoolDebug;

/// <summary>The head of a tool without stages: its buttons do by hand what lectures leave to their stages. The scene's node is named after it.</summary>
public abstract class ToolEntry<T> : AbstractEntry where T : ToolStage, new()
{
    private readonly CompositeDisposable _disposer = [];

    protected T Tool { get; private set; } = null!;

    public override void Dispose()
    {
        _disposer.Dispose();
        base.Dispose();
    }

    protected override void OnCreate()
    {
        Tool = new Node("Tool", Node).Add<T>();
        Tool.MakeWayForMarks();
        StartUp(Load, _disposer).Forget();
    }

    /// <summary>Whatever it needs before it is shown.</summary>
    protected abstract Task Prepare();

    protected override void SceneTransitionFadeInStart() => SoundLoader.PlayBgm();

    protected override void SceneTransitionFadeInEnd() => Tool.StartStage(null);

    protected override void RequestKillLectureSync()
    {
        base.RequestKillLectureSync();
        _disposer.Dispose();
    }

    private async Task Load()
    {
        var code = Node.Name;
        await InitializeEntry(code);
        var loader = Node.Get<MonoLectureResourceLoader>()!;
        _disposer.Add(Disposable.Create(loader.Unload));
        await loader.Load(code);
        await Prepare();
        SceneReadyComplete();
    }
}
