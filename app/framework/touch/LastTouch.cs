namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>The last thing that was wrong to touch. Whoever touches it twice, as little children do, has erred once.</summary>
public sealed class WrongTouch
{
    private Node? _thing;
    private double _until;

    /// <summary>Whether this is the second touch of a double tap.</summary>
    public bool IsTwice(Node thing) => thing == _thing && thing.Game.Clock.Time < _until;

    /// <summary>This was wrong.</summary>
    public void Remember(Node thing) => (_thing, _until) = (thing, thing.Game.Clock.Time + TouchRules.SecondsOfADoubleTap);
}
