/*
 * Shows lines to be traced with a finger: an open stroke, a closed one, and a fork where three
 * roads share a container that knows the current one.
 */
namespace Tovana.SchoolDebug.Kits;

public sealed class TT428Scene : KitScene
{
    public override string Title => "Tracing: a line that fills with colour";

    /// <summary>
    /// The points lie in the table's own coordinates. The second line is closed because its last
    /// point, (0, 260), is also its start.
    /// </summary>
    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("one stroke", static stage => TraceDemo.Add(stage, new Vector2(-420, 0), Route.Smooth(new(-210, 200, 0), new(0, 0, 0), new(210, -200, 0), new(420, 0, 0)))),
        ("a closed line", static stage => TraceDemo.Add(stage, new Vector2(0, 260), Route.Smooth(new(260, 0, 0), new(0, -260, 0), new(-260, 0, 0), new(0, 260, 0)))),
        ("PlavoTraceInputContainer", ShowFork),
    ];

    private static void ShowFork(KitStage stage)
    {
        TraceInput[] roads = [Road(new(-300, 0), new(150, 0, 0)), Road(new(150, 0), new(550, 280, 0)), Road(new(150, 0), new(550, -280, 0))];
        var container = stage.Table.Add<PlavoTraceInputContainer>(own => own.traceInputs = [.. roads]);
        // Each direction is a quarter of the way along its road: from (150, 0) to (550, 280) is
        // (400, 280), which gives (100, 70).
        new Node("fork", stage.Table) { LocalPosition = new(150, 0, 0) }.Add<PlavoTraceDirCheck>(fork =>
            (fork.traceInputContainer, fork.posObjectPair) = (container, [(new(100, 70, 0), roads[1]), (new(100, -70, 0), roads[2])]));
        // Tracing begins on the road that leads to the fork.
        container.CurrentInput = roads[0];
        stage.Text = "At the fork the handle goes where the finger turns.";

        TraceInput Road(Vector2 from, Vector3 to) => stage.Table.Trace(from, Route.Straight(to), Colors.Brown);
    }
}
