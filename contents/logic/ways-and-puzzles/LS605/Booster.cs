namespace Tovana.Contents.Logic.LS605;

/// <summary>The fire behind a car that speeds off.</summary>
internal static class Booster
{
    private const float Width = 150, Height = 64, Flicker = 0.2f, FadeSeconds = 0.3f;

    private static readonly Picture s_fire = Picture.Draw("booster fire", Width, Height, static p =>
    {
        p.Fill(Tongue(1), Colors.Orange);
        p.Fill(Tongue(0.6f), Colors.Yellow);
    });

    /// <summary>It burns at the car's exhaust, and goes out before the time is over.</summary>
    public static Node Fire(Ride car, float seconds)
    {
        var exhaust = car.Front.Bone("exhaust").Position - car.Node.Position;
        var fire = car.Node.Picture(s_fire, exhaust.AsVector2() - new Vector2(Width / 2, 0)).Node;
        fire.Pulse(new Vector2(1.25f, 0.85f), Flicker, (int)(seconds / Flicker));
        fire.ExFadeActive(false, FadeSeconds).After(seconds - FadeSeconds);
        return fire;
    }

    /// <summary>Round at the car, pointed behind it.</summary>
    private static Shape Tongue(float size)
    {
        var (right, half) = (Width / 2, Height / 2 * size);
        return Shape.Draw(o => o.Move(right - (Width * size), 0).Curve(right - 60, half, right, half, right, 0).Curve(right, -half, right - 60, -half, right - (Width * size), 0).Close());
    }
}
