using Tovana.Common.Script.BaseFramework.Etc;
using Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>
/// Builds the scene of a lecture: camera, entry, shared data, sounds and the root group are there; the lecture adds its stages.
/// </summary>
public sealed class LectureScene<TEntry, TShare, TStage>
    where TEntry : EntryBase<TStage>, new()
    where TShare : ShareData, new()
    where TStage : StageBase
{
    private readonly EventSystem _touches;

    public LectureScene(string code)
    {
        _touches = SceneBasics.Add();
        var entry = new Node(code);
        Share = entry.Add<TShare>();
        if (Share is VideoShareData videos)
            videos.mediaPlayerController = VideoScreen.Add(entry, code);
        var loader = SceneBasics.AddLoader(entry, code);
        Entry = entry.Add<TEntry>(own => (own.resourceCode, own.resourceLoader) = (code, loader));
    }

    public TEntry Entry { get; }
    public TShare Share { get; }

    /// <summary>A finger has to move so far before it drags, and more on screens with finer dots: whatever is shorter stays a tap.</summary>
    public void DragsFrom(int pixels)
    {
        _touches.DragThreshold = pixels;
        _touches.Node.Add<DragThresholdController>();
    }

    /// <summary>Lets a cover of this colour hide the change from stage to stage. Said before the first stage.</summary>
    public void CoversChanges(Color color) => CoversChanges<FadeStageGroupBase<TStage>>(color);

    /// <summary>The same with a group of the lecture's own.</summary>
    public T CoversChanges<T>(Color color) where T : FadeStageGroupBase<TStage>, new()
    {
        var cover = SceneBasics.AddCover(color);
        var fader = cover.Node.Add<CanvasFader>(own => own.fadeImage = cover);
        return Group<T>(group => group.fader = fader);
    }

    /// <summary>Lets the stages play in another group than the plain one. Said before the first stage.</summary>
    public T Group<T>(Action<T>? build = null) where T : StageGroupBase<TStage>, new()
    {
        if (Entry.stageGroup is not null)
            throw new InvalidOperationException("The group has to be chosen once, before its first stage.");
        var group = new Node("Stages", Entry.Node).Add<T>();
        build?.Invoke(group);
        Entry.stageGroup = group;
        return group;
    }

    /// <summary>Lets stages that lie side by side slide past, each as wide as its backdrop. Said before the first stage.</summary>
    public MoveTransitionStageGroupBase<TStage> Slides(float seconds, Ease ease = Ease.Default) =>
        Group<MoveTransitionStageGroupBase<TStage>>(group => group.moveInfo = new(group.Node, new(-Backdrop.Width, 0, 0), seconds, ease));

    /// <summary>Adds the next stage. It sleeps until its turn comes.</summary>
    public T Stage<T>(Action<T> build) where T : TStage, new() => Add(Entry.stageGroup ?? Group<StageGroupBase<TStage>>(), build);

    /// <summary>Adds a stage to a group, which itself is a stage: <c>scene.Stage&lt;Group&gt;(group => scene.Stage&lt;Card&gt;(group, card => ...))</c>.</summary>
    public T Stage<T>(StageGroupBase<TStage> group, Action<T> build) where T : TStage, new() => Add(group, build);

    /// <summary>What is seen before the first question has a record and a mark of its own. Comes behind the stages.</summary>
    public void CountsOpening() => Entry.stageGroup.stages[0].records = 2;

    private static T Add<T>(StageGroupBase<TStage> group, Action<T> build) where T : TStage, new()
    {
        var stage = new Node($"Stage{group.stages.Count + 1}", group.Node, active: false).Add<T>();
        build(stage);
        group.stages.Add(stage);
        return stage;
    }
}
