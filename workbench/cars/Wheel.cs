namespace Tovana.Modules.Car;

/// <summary>A wheel that falls onto the ground below it, and bounces.</summary>
public sealed class Wheel
{
    private const float Gravity = 1000, Bounce = 0.35f, HighestBounce = 50;

    /// <summary>Slower it stays on the ground.</summary>
    private const float Slowest = 50;

    private float _fall;

    public float Height { get; set; }

    /// <summary>Goes on by a frame.</summary>
    /// <param name="horizon">How high the ground is below it.</param>
    public void Fall(float horizon, float seconds)
    {
        if (_fall == 0 && Height <= horizon)
        {
            Height = horizon;
            return;
        }
        Height -= _fall * seconds;
        _fall += Gravity * seconds;
        if (Height > horizon)
            return;
        (Height, _fall) = (horizon, _fall > Slowest ? -MathF.Min(_fall * Bounce, HighestBounce) : 0);
    }
}
