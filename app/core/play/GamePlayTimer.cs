namespace Tovana.Common.Script.Common;

/// <summary>Measures play in whole seconds, without the pauses.</summary>
public sealed class GamePlayTimer
{
    private double _start;
    private double _paused;
    private double? _pauseStart;
    private bool _isRunning;

    /// <summary>What has been measured until now; a pause that still lasts isn't play.</summary>
    public float Seconds => (float)Math.Ceiling(Math.Max(0, (_pauseStart ?? Now) - _start - _paused - 1e-3));

    private static double Now => Game.Current.Clock.Time;

    public void Start()
    {
        (_start, _paused, _pauseStart) = (Now, 0, null);
        _isRunning = true;
    }

    public void Pause(bool pauseStatus)
    {
        if (!_isRunning || pauseStatus == _pauseStart is not null)
            return;
        if (_pauseStart is { } since)
            _paused += Now - since;
        _pauseStart = pauseStatus ? Now : null;
    }

    /// <summary>Ends the measuring; a pause that still lasts counts as one.</summary>
    public float End()
    {
        Pause(false);
        _isRunning = false;
        return Seconds;
    }
}
