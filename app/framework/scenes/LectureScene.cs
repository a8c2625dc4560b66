namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>
/// Builds the scene of a lecture: camera, entry, shared data, sounds and the root group are there; the lecture adds its stages.
/// </summary>
public sealed class LectureScene<TEntry, TShare, TStage>
    where TEntry : EntryBase<TStage>, new()
    where TShare : ShareData, new()
    where TStage : StageBase
{
    private readonly StageGroupBase<TStage> _root;

    internal LectureScene(string code)
    {
        new Node("Camera") { Tag = Camera.MainTag, LocalPosition = new Vector3(0, 0, -1000) }.Add<Camera>().Node.Add<ColliderCaster>();
        new Node("EventSystem").Add<EventSystem>();
        var entry = new Node(code);
        Share = entry.Add<TShare>();
        var loader = entry.Add<MonoLectureResourceLoader>();
        loader.monoLoaders.Add(entry.Add<MonoSoundLoader>(sounds => sounds.soundTableAssetReference = SoundUtils.MakeSoundTableAddress(code)));
        _root = new Node("Stages", entry).Add<StageGroupBase<TStage>>();
        Entry = entry.Add<TEntry>(own => (own.resourceCode, own.stageGroup, own.resourceLoader) = (code, _root, loader));
    }

    public TEntry Entry { get; }
    public TShare Share { get; }

    /// <summary>Adds the next stage. It sleeps until its turn comes.</summary>
    public T Stage<T>(Action<T> build) where T : TStage, new() => Add(_root, build);

    /// <summary>Adds a stage to a group, which itself is a stage: <c>scene.Stage&lt;Group&gt;(group => scene.Stage&lt;Card&gt;(group, card => ...))</c>.</summary>
    public T Stage<T>(StageGroupBase<TStage> group, Action<T> build) where T : TStage, new() => Add(group, build);

    private static T Add<T>(StageGroupBase<TStage> group, Action<T> build) where T : TStage, new()
    {
        var stage = new Node($"Stage{group.stages.Count + 1}", group.Node, active: false).Add<T>();
        build(stage);
        group.stages.Add(stage);
        return stage;
    }
}
