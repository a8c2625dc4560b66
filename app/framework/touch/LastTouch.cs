namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>The last thing whose touch has counted, be it as a mistake. Whoever touches it twice, as little children do, means one touch.</summary>
public sealed class LastTouch
{
    private Node? _thing;
    private double _until;

    /// <summary>Whether this is the second touch of a double tap.</summary>
    public bool IsTwice(Node thing) => thing == _thing && thing.Game.Clock.Time < _until;

    /// <summary>This touch has counted.</summary>
    public void Remember(Node thing) => (_thing, _until) = (thing, thing.Game.Clock.Time + TouchRules.SecondsOfADoubleTap);
}
