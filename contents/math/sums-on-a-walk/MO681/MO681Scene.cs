using Tovana.Contents.Common.Video;

namespace Tovana.Contents.Math.MO681;

/// <summary>Two short films in which something goes away. Each stops before the answer, so that the child can say it first.</summary>
public sealed class MO681Scene : Lecture
{
    public override IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??= new Dictionary<string, Func<Storyboard>>
    {
        ["MO681_MOV0"] = TakeAwayFilms.Cupcakes,
        ["MO681_MOV1"] = TakeAwayFilms.Balloons,
    };

    protected override void Build()
    {
        var scene = new LectureScene<MO681_Entry, VideoShareData, StageBase>(Code);
        var controls = CommonMediaPlayerUI.Add();
        foreach (var film in Videos.Keys.Order())
            scene.Stage<MO681_Stage>(stage => (stage.videoInfo, stage.mediaPlayerUI, stage.inactiveDisplayCanvasOnDisable) = (new(film), controls, false));
    }
}
