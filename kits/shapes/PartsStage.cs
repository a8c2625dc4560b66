namespace Tovana.Modules.Shapes;

/// <summary>
/// The child touches corners and sides of a living shape, as it is asked. What isn't meant is answered, but is no mistake; after some such touches help
/// shows where they are.
/// </summary>
public abstract class PartsStage : StageBase, IKnowsNextMoves
{
    private const float LeastStroke = 50;

    public LivingShape shape = null!;
    public ShapeLights lights = null!;

    private IReadOnlyList<Node> _wanted = [];
    private Vector2 _pressed;
    private bool _isTouched;
    private int _others;

    /// <summary>Whether all that is meant glows at once when each has glowed.</summary>
    protected virtual bool BlinksTogether => true;

    protected override float SecondsAfterMistake => 0;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteractAndNotInteracting: true } ? _wanted.Select(static part => new Move.Tap(part)) : [];

    protected override void OnCreate()
    {
        foreach (var light in lights.All)
            Offer(light);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (Game.Input.WentDown())
            _pressed = Game.Input.Position;
        var isUp = Game.Input.WentUp();
        if (!(isUp || Game.Input.IsDown()) || Vector2.Distance(_pressed, Game.Input.Position) < LeastStroke || Game.Screen.MainCamera is not { } camera)
            return;
        var touch = new PointerEvent { Position = Game.Input.Position, PressPosition = _pressed };
        // Whoever is to touch a side may stroke on, all the way around the shape: the first side counts at once.
        if (Stroked(camera.ScreenToWorld(_pressed).AsVector2(), camera.ScreenToWorld(Game.Input.Position).AsVector2()) is { } part
            && (isUp || (_wanted.Contains(part) && lights.Sides.Contains(part))) && part.Get<ClickableObject>() is { } clickable && clickable.CanClick(touch))
            clickable.OnPointerClick(touch);
    }

    /// <summary>The lights are dark, so they have to glow to show anything.</summary>
    protected override Task ShowWay(CancellationToken token) => lights.All.Contains(_wanted[0]) ? lights.Blink(_wanted, BlinksTogether, token) : base.ShowWay(token);

    /// <summary>Something that can be asked for, besides the lights. Asleep (<c>Enabled = false</c>), it isn't even wrong.</summary>
    protected ClickableObject Offer(Node part) => WhenTapped(part, () => Judge(part).Forget());

    /// <summary>The key of what is said when this was touched and something else was meant, unless all is right.</summary>
    protected virtual string ReplyTo(Node touched) => "";

    /// <summary>Says what the child shall touch, and ends when it has touched one of them, or anything where all is right.</summary>
    protected async Task Ask(IReadOnlyList<Node> wanted, string task)
    {
        (_wanted, _isTouched, _others) = (wanted, false, 0);
        GiveTask(task);
        ShowHow();
        await Wait.Until(() => _isTouched, Visit);
    }

    /// <summary>Whoever strokes along a side, even from corner to corner, has touched it. Whoever looks for a corner, and follows a side to its end, has found one.</summary>
    private Node? Stroked(Vector2 from, Vector2 to) =>
        lights.Corners.FirstOrDefault(corner => _wanted.Contains(corner) && corner.Get<Collider>()!.Contains(to))
        ?? lights.Sides.FirstOrDefault(side => new[] { 1 / 3f, 2 / 3f }.All(part => side.Get<Collider>()!.Contains(Vector2.Lerp(from, to, part))));

    private async Task Judge(Node part)
    {
        CloseTurn();
        if (IsAllRight || _wanted.Contains(part))
        {
            Hit();
            _isTouched = true;
            return;
        }
        var needsHelp = Modules.MindSet.MindSet.NeedsHelp(++_others);
        shape.Figure.State.PlayOnce("curious");
        await Reply(async () =>
        {
            // The touch may have cut off the task.
            await SoundLoader.Quiet(Visit);
            await Say(ReplyTo(part));
        });
        if (needsHelp)
            await ShowNextMove(Visit);
    }
}
