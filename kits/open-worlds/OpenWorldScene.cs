namespace Tovana.Modules.Common.Plavo.OpenWorld;

using Lecture = Tovana.Common.Script.BaseFramework.Lecture.Scenes.Lecture;

/// <summary>A lecture in a landscape for free play.</summary>
public abstract class OpenWorldScene : Lecture
{
    private const float Behind = 5;

    /// <summary>Builds the landscape and its only stage.</summary>
    /// <param name="backdrop">The scenery; it goes on to both sides.</param>
    /// <param name="width">How far it can be seen.</param>
    /// <param name="horizon">The farthest place on which something can stand.</param>
    /// <param name="build">Adds the friends, and the tray at last.</param>
    protected void Build<TStage, T>(Backdrop backdrop, float width, float horizon, Action<TStage> build)
        where TStage : PlavoOpenWorldStage<T>, new() where T : PlacedThing, new()
    {
        var scene = new LectureScene<PlavoOpenWorldEntry, PlavoOpenWorldShareData, StageBase>(Code);
        scene.Stage<TStage>(stage =>
        {
            stage.main = scene.Entry;
            backdrop.AddTo(stage.Node).Follow();
            var land = new Node("land", stage.Node) { LocalPosition = new(0, 0, Behind) };
            land.Area(new(width, Screen.Height));
            var (share, nearest) = (scene.Share, PlavoObjectCreater.Height + 10 - (Screen.Height / 2));
            share.openWorldMap = land.Add<PlavoOpenWorldMap>(map => (map.Width, map.Ground) = (width, Rect.FromEdges(100 - (width / 2), nearest, (width / 2) - 100, horizon)));
            share.cameraScroller = land.Add<PlavoCameraScroller>(scroller => scroller.openWorldMap = share.openWorldMap);
            share.guideSystem = land.Add<PlavoOpenWorldGuideSystem>();
            build(stage);
        });
    }
}
