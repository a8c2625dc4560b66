namespace Tovana.Contents.Common.Video;

/// <summary>A lecture that is only watched: one film after the other, which the child can slow down and see again.</summary>
public abstract class WatchingScene : Lecture
{
    public sealed override IReadOnlyDictionary<string, Func<Storyboard>> Videos =>
        field ??= Films.Index().ToDictionary(film => $"{Code}_MOV{film.Index}", static film => film.Item);

    /// <summary>The stories that its films tell, in their order.</summary>
    protected abstract IReadOnlyList<Func<Storyboard>> Films { get; }

    protected override void Build()
    {
        var scene = new LectureScene<CommonVideoEntry, VideoShareData, StageBase>(Code);
        var controls = CommonMediaPlayerUI.Add();
        foreach (var film in Videos.Keys)
            scene.Stage<CommonVideoStage>(stage => (stage.videoInfo, stage.mediaPlayerUI, stage.inactiveDisplayCanvasOnDisable) = (new(film), controls, false));
    }
}
