namespace Tovana.Modules.Drives;

/// <summary>Lets what hangs from something lag behind when it sets off, and swing out when it stops.</summary>
internal sealed class Swing : Component
{
    private const float Weight = 26, Loss = 1.6f, PushedBy = 0.17f, Most = 24;

    private float _angle, _speed;

    /// <param name="change">By how much it got faster, in units a second.</param>
    public void Push(float change) => _speed -= change * PushedBy;

    protected override void OnUpdate()
    {
        var step = Game.Clock.Step;
        _speed += ((-Weight * _angle) - (Loss * _speed)) * step;
        var angle = _angle + (_speed * step);
        _angle = Math.Clamp(angle, -Most, Most);
        if (angle != _angle)
            _speed = 0;
        Node.LocalAngles = new(0, 0, _angle);
    }
}
