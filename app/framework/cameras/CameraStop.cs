namespace Tovana.Common.Script.BaseFramework.Cameras;

/// <summary>Where a camera stops on its tour.</summary>
/// <param name="Place">The middle of what it shows then.</param>
/// <param name="Size">Half the height of what it shows: 540 is the usual view, and the most.</param>
/// <param name="Line">The key of what is said there, if anything.</param>
/// <param name="Seconds">How long the way there takes.</param>
public readonly record struct CameraStop(Vector2 Place, float Size = Screen.Height / 2, string? Line = null, float Seconds = 1)
{
    /// <summary>The same on a narrow screen: it shows as much from left to right as a wide one there, and nothing above or below the scenery.</summary>
    /// <param name="aspect">How much wider than high the screen is.</param>
    public CameraStop On(float aspect)
    {
        var size = MathF.Min(Screen.Height / 2, Size * MathF.Max(1, Screen.StandardAspect / aspect));
        var room = (Screen.Height / 2) - size;
        return this with { Size = size, Place = Place with { Y = Math.Clamp(Place.Y, -room, room) } };
    }
}
