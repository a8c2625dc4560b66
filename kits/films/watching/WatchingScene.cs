namespace Tovana.Contents.Common.Video;

/// <summary>A lecture that is only watched: one film after the other, which the child can slow down and see again.</summary>
public abstract class WatchingScene : Lecture
{
    public sealed override IReadOnlyDictionary<string, Func<Storyboard>> Videos =>
        field ??= Films.Index().ToDictionary(film => $"{Code}_MOV{film.Index}", static film => film.Item);

    /// <summary>The stories that its films tell, in their order.</summary>
    protected abstract IReadOnlyList<Func<Storyboard>> Films { get; }

    /// <summary>A single film ends with its last picture. Whoever has seen several is celebrated.</summary>
    protected override void Build()
    {
        if (Films.Count == 1)
            Build<CommonVideoEntry>();
        else
            Build<PlavoVideoEntry>();
    }

    private void Build<T>() where T : PlavoVideoEntry, new()
    {
        var scene = new LectureScene<T, VideoShareData, StageBase>(Code);
        var controls = CommonMediaPlayerUI.Add();
        foreach (var film in Videos.Keys)
            scene.Stage<CommonVideoStage>(stage => (stage.videoInfo, stage.mediaPlayerUI, stage.inactiveDisplayCanvasOnDisable) = (new(film), controls, false));
    }
}
