namespace Tovana.SchoolDebug.Robot;

/// <summary>Whether little fingers reach what a lecture offers them.</summary>
internal sealed class ThingsToTouch : Onlooker
{
    /// <summary>As wide as the touch of a child's finger, in units.</summary>
    private const float Finger = 90;

    /// <summary>So long something may fly about before it can be touched.</summary>
    private const double Patience = 3;

    /// <summary>What is seen for less was still growing when the stage ended.</summary>
    private const double Moment = 1;

    private readonly Dictionary<Node, Sight> _seen = [];
    private int _stage;

    /// <summary>Whether the child can pull the landscape, or the view goes along with it: what is at the edge then comes to it.</summary>
    private bool _canTravel;
    private Vector3? _view;
    private Node? _awaited;
    private double _awaitedSince;

    public ThingsToTouch(Game game, Remarks remarks, Robot robot) : base(game, remarks) => robot.Looked += Look;

    public override void Conclude()
    {
        foreach (var sight in _seen.Values.Where(static sight => sight.Last - sight.First >= Moment))
        {
            if (MathF.Round(sight.Size) < Finger)
                Fault(_stage, $"{sight.Name} is only {sight.Size:0} units large: too small for a child's finger.");
            else if (MathF.Round(sight.OnScreen) < Finger && !_canTravel)
                Fault(_stage, $"Of {sight.Name} only {Math.Max(0, sight.OnScreen):0} units are on the screen.");
            else if (!sight.WasFree)
                Doubt(_stage, $"{sight.Name} can be touched, but something always covers it.");
        }
        _seen.Clear();
        (_awaited, _canTravel, _view) = (null, false, null);
    }

    private void Look(IReadOnlyList<PointerTarget> targets)
    {
        if (Stage != _stage)
            Conclude();
        _stage = Stage;
        var view = Game.Screen.MainCamera?.Node.Position;
        _canTravel |= view != (_view ??= view) || targets.Any(target => target.Kind == PointerTargetKind.Drag && target.Whole.Width > 1.2f * Game.Screen.Width);
        foreach (var target in targets)
            if (target.Kind != PointerTargetKind.Drop)
                _seen[target.Node] = _seen.GetValueOrDefault(target.Node, new("", 0, 0, false, Now, Now)).With(target, NameOf(target.Node), Now);
        LookFor(Game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves()).FirstOrDefault(), targets);
    }

    /// <summary>What must be touched next has to be there to be touched.</summary>
    private void LookFor(Move? next, IReadOnlyList<PointerTarget> targets)
    {
        var thing = next?.Held;
        if (thing != _awaited || thing is null || targets.Any(target => target.IsReachable && (target.Node == thing || target.Node.IsBelow(thing) || thing.IsBelow(target.Node))))
            (_awaited, _awaitedSince) = (thing, Now);
        else if (Now - _awaitedSince > Patience)
            Fault(_stage, $"{NameOf(thing)} should be touched next, but {(IsOnScreen(thing) ? "something covers it or it takes no touch" : "it is off the screen")}.");
    }

    private bool IsOnScreen(Node thing) =>
        Game.Screen.MainCamera is not { } camera || new Rect(0, 0, Game.Screen.Width, Screen.Height).Contains(camera.WorldToScreen(thing.Position));

    /// <summary>The best that was seen of a thing while the child could touch it: it may come from afar, grow or swell.</summary>
    private readonly record struct Sight(string Name, float Size, float OnScreen, bool WasFree, double First, double Last)
    {
        public Sight With(PointerTarget target, string name, double now) => new(
            name,
            MathF.Max(Size, MathF.Min(target.Whole.Width, target.Whole.Height)),
            MathF.Max(OnScreen, MathF.Min(target.Area.Width, target.Area.Height)),
            WasFree || target.IsReachable,
            First,
            now);
    }
}
