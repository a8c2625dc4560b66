namespace Tovana.Modules.Pabbo;

/// <summary>Leans back when it is taken along, and swings upright again: a pile of plates on a tray, a lamp in a train.</summary>
public sealed class PabboPhysics_Slide : Motion
{
    private const float DegreesAUnit = 0.13f, Farthest = 15, Pace = 10;

    private float _lean, _time;
    private float? _place;

    /// <summary>Also pushes it once.</summary>
    public override void ON()
    {
        base.ON();
        (_lean, _time, _place) = (Farthest, 0, null);
    }

    protected override Pose At(float time)
    {
        // What passes because the camera travels isn't pulled.
        var place = Node.Position.X;
        _lean = Math.Clamp((_lean * MathF.Exp(-Pace * (time - _time))) + (DegreesAUnit * (place - (_place ?? place))), -Farthest, Farthest);
        (_place, _time) = (place, time);
        return Pose.None with { Turn = _lean };
    }
}
