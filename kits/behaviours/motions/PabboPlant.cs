namespace Tovana.Modules.Pabbo;

/// <summary>Trembles while a finger rests on it, and settles when it is gone.</summary>
public sealed class PabboPlant : Motion
{
    private const float Pace = 25, Settling = 5;

    /// <summary>How far it leans, in degrees.</summary>
    public float fAngle = 8;

    private float _unrest;
    private float _last;

    protected override Pose At(float time)
    {
        var isHeld = Game.Input.IsDown() && Node.ExGetSeenArea() is { } area && area.Contains(Finger);
        _unrest = isHeld ? 1 : MathF.Max(0, _unrest - (Settling * (time - _last)));
        _last = time;
        return Pose.None with { Turn = fAngle * _unrest * MathF.Sin(Pace * time) };
    }

    private Vector2 Finger => Game.Screen.MainCamera!.ScreenToWorld(Game.Input.Position) is var place ? new(place.X, place.Y) : default;
}
