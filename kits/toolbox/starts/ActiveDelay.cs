namespace Tovana.Modules.Pabbo.Starts;

/// <summary>Hides itself some seconds after it was shown.</summary>
public sealed class ActiveDelay : Component
{
    public float maxTime = 2;

    private float _time;

    protected override void OnEnable() => _time = maxTime;

    protected override void OnUpdate()
    {
        _time -= Game.Clock.Step;
        if (_time < 0)
            Node.IsSwitchedOn = false;
    }
}
