namespace Tovana.Contents.Math.MM644;

/// <summary>A grey clock on a table, and beside it a box with the parts of five animals.</summary>
public sealed class MM644Scene : ClockScene
{
    private const float ClockSize = 0.86f;

    protected override void Build()
    {
        var scene = new LectureScene<PlavoOpenWorldEntry, ShareData, StageBase>(Code);
        scene.Stage<MM644_Stage>(stage =>
        {
            Backdrops.Table.AddTo(stage.Node);
            stage.clock = TurningClock.Add(stage.Node, new(-352, 0), new(), ClockSize);
            stage.tabs = MM644_TabTotal.Add(stage.Node, new(276, -40));
            stage.shine = stage.Node.Effect(Particles.Clear, order: 90);
        });
    }
}
