namespace Tovana.SchoolDebug.Robot;

/// <summary>When a child acts who waits in each stage until it was helped, and then touches something while it is helped once more.</summary>
internal sealed class Interruption(Game game)
{
    private const double LongestWait = 35, SecondsOfAGesture = 2;

    /// <summary>Help lasts for a line and a gesture: sometimes the touch comes early, sometimes late.</summary>
    private const float LatestTouch = 5;

    private readonly HandMemory _hand = game.Services.Get<HandMemory>();
    private int _stage = -1, _helps, _gestures;
    private double _until, _touch, _lastGesture;
    private bool _isHelped, _isOver;

    public enum Act
    {
        Wait,
        Touch,
        Play,
    }

    public Act Next(int stage)
    {
        var now = game.Clock.RealTime;
        if (stage != _stage)
            (_stage, _helps, _gestures, _until, _lastGesture, _isHelped, _isOver) = (stage, 0, _hand.Gestures, now + LongestWait, double.MinValue, false, false);
        if (_isOver)
            return Act.Play;
        if (_hand.Gestures != _gestures)
            (_gestures, _lastGesture) = (_hand.Gestures, now);
        var wasHelped = _isHelped;
        _isHelped = now < _lastGesture + SecondsOfAGesture || game.Scenes.FindAll<NoReactionGuide>().Any(static guide => guide.IsPlaying);
        // Who came too late the last time comes sooner.
        if (_isHelped && !wasHelped && ++_helps > 1)
            _touch = now + (game.Random.Range(0.3f, LatestTouch) / (_helps - 1));
        var isTime = _isHelped && _helps > 1 && now >= _touch;
        _isOver = isTime || now > _until;
        return isTime ? Act.Touch : _isOver ? Act.Play : Act.Wait;
    }
}
