namespace Tovana.SchoolDebug.Kits;

public sealed class TT428Scene : KitScene
{
    public override string Title => "Tracing: a line that fills with colour";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("one stroke", static stage => TraceDemo.Add(stage, new Vector2(-420, 0), Route.Smooth(new(-210, 200, 0), new(0, 0, 0), new(210, -200, 0), new(420, 0, 0)))),
        ("a closed line", static stage => TraceDemo.Add(stage, new Vector2(0, 260), Route.Smooth(new(260, 0, 0), new(0, -260, 0), new(-260, 0, 0), new(0, 260, 0)))),
    ];
}
