/*
 * Keeps a traced line and a slider in step: the slider's handler writes the progress of the input,
 * and OnProgress writes the slider's value. The timed filling and GoOn therefore set the slider
 * alone, and the line follows. Add builds the parts, hands them to the component and starts
 * Welcome.
 */
namespace Tovana.SchoolDebug.Kits;

/// <summary>Lets a line be traced by hand, by a slider or by itself. Whoever is new here sees for a moment where to begin.</summary>
public sealed class TraceDemo : Component
{
    private const int TutorialMaxShows = 3;
    private const float DivideRatio = 20, TutorialDuration = 5;
    private const string RunningCount = "RunningCount";

    private TraceInput _input = null!;
    private Slider _slider = null!;
    private bool _fills, _moveForward = true;
    private int _point;

    public static void Add(KitStage stage, Vector2 start, Route way)
    {
        var background = stage.Table.Picture(Pictures.Get("cloud"), default, 620).Node;
        var input = stage.Table.Trace(start, way, Colors.Orange);
        input.canMoveTwoWays = true;
        var slider = stage.Slide("filled", 0, 1, 0, progress => input.Progress = progress);
        // The two handlers write to each other, so the circle ends only where an unchanged value
        // raises no new event.
        input.OnProgress += progress => slider.Value = progress;
        var demo = stage.Table.Add<TraceDemo>(demo => (demo._input, demo._slider) = (input, slider));
        stage.Button("by itself", () => input.Enabled = !(demo._fills = !demo._fills));
        stage.Button("next point (space)", demo.GoOn);
        stage.Button("handle", () => Switch(input.TracePainter.BrushObject));
        stage.Button("background", () => Switch(background));
        stage.Button("from the start", () => slider.Value = 0);
        demo.Welcome(stage).Forget();
    }

    protected override void OnUpdate()
    {
        if (Game.Input.WentDown(Key.Space))
            GoOn();
        if (!_fills)
            return;
        _slider.Value += (_moveForward ? 1 : -1) * Game.Clock.Step / DivideRatio;
        // Turns forward at 0 and back at 1, and keeps its direction between: 0.4 on the way down
        // stays on the way down. The test for exactly 0 relies on the slider stopping at its ends.
        _moveForward = _slider.Value == 0 || (_moveForward && _slider.Value < 1);
    }

    /// <summary>Fills the line up to its next point, and after the last one begins anew.</summary>
    private void GoOn()
    {
        var stroke = _input.GeometryContainer.Strokes[0];
        // One step more than there are points, as 0 stands for the empty line: three points give
        // 1, 2, 3, 0. A point at 200 on a stroke of length 800 sets the slider to 0.25.
        _point = (_point + 1) % (stroke.Points.Count + 1);
        _slider.Value = _point == 0 ? 0 : stroke.Points[_point - 1] / stroke.Length;
    }

    private static void Switch(Node thing) => thing.IsSwitchedOn = !thing.IsSwitchedOn;

    private async Task Welcome(KitStage stage)
    {
        var known = Game.Preferences.GetInt(RunningCount);
        Game.Preferences.Set(RunningCount, known + 1);
        // known is the count before this start, so the hand appears for 0, 1 and 2.
        if (known >= TutorialMaxShows)
            return;
        var hand = Node.Picture(Pictures.Get("backhand index pointing up"), _input.TracePainter.BrushObject.Position.AsVector2() - new Vector2(0, 120), 130, order: 90).Node;
        hand.Pulse();
        stage.Button("hide the hand", hand.Destroy);
        await Wait.Seconds(TutorialDuration, hand.Lifetime.Token);
        hand.Destroy();
    }
}
