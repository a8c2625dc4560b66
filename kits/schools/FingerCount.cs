namespace Tovana.Modules.Schools;

/// <summary>Things that tell their number when the child counts them with its finger: one touch after the other, or along a row.</summary>
public sealed class FingerCount : Component
{
    private const float Swelling = 1.2f, SwellSeconds = 0.4f;

    /// <summary>Whoever counts with its finger isn't interrupted until it hasn't touched anything for so long.</summary>
    private const float SecondsToGoOn = 3;

    /// <summary>What can be counted.</summary>
    public IReadOnlyList<Node> things = [];

    /// <summary>Those that the child has touched, in this order, and how large they were.</summary>
    private readonly List<(Node Thing, float Size)> _counted = [];

    private double _countsUntil;

    /// <summary>Whoever carries a number to the things passes over them, and doesn't count.</summary>
    private bool _carriesNumber;

    public bool IsCounting => Game.Clock.Time < _countsUntil;

    /// <summary>Each thing keeps its number until the child answers: whoever touches it again isn't led astray.</summary>
    public void Count(Node thing)
    {
        if (Interact.Above(Node) is not { CanInteract: true })
            return;
        var index = _counted.FindIndex(one => one.Thing == thing);
        if (index < 0)
        {
            index = _counted.Count;
            _counted.Add((thing, thing.LocalScale.X));
            thing.ScaleTo(thing.LocalScale.X * Swelling, SwellSeconds);
        }
        SpokenNumber.Say(index + 1);
        _countsUntil = Game.Clock.Time + SecondsToGoOn;
    }

    /// <summary>Whoever answers has counted. With the next touch it begins anew.</summary>
    public void Stop()
    {
        _countsUntil = 0;
        foreach (var (thing, size) in _counted)
            thing.ScaleTo(size, SwellSeconds);
        _counted.Clear();
        Node.Get<CountingFinger>()!.Stop();
    }

    protected override void OnCreate() => Node.Add<CountingFinger>(finger => finger.left = () => _carriesNumber ? [] : _counted.Count < things.Count ? things.Except(_counted.Select(static one => one.Thing)) : things);

    protected override void OnUpdate()
    {
        if (Game.Input.WentDown())
            _carriesNumber = Game.Input.Events?.NodeAt(Game.Input.Position)?.FindAbove<NumberBubble>() is not null;
    }
}
