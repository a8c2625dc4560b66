namespace Tovana.Contents.Exp.E1363;

/// <summary>Cools the house as long as it has power. It gets going and stops softly.</summary>
public sealed class HouseFan : Component
{
    private const float FullSpeed = 620, Gain = 900;

    private float _speed;

    public bool IsOn { get; set; }

    protected override void OnUpdate()
    {
        var wanted = IsOn ? FullSpeed : 0;
        if (_speed == wanted && wanted == 0)
            return;
        _speed = MathF.Abs(wanted - _speed) < Gain * Game.Clock.Step ? wanted : _speed + (MathF.Sign(wanted - _speed) * Gain * Game.Clock.Step);
        Node.LocalAngles -= new Vector3(0, 0, _speed * Game.Clock.Step);
    }
}
