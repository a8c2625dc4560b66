using Tovana.Common.Extensions;

namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>Keeps in the picture what follows a finger that leaves it: on a screen with bars, or with a mouse beyond the window.</summary>
public static class Sight
{
    /// <summary>So far from the edge stays the middle of a thing, or its grip: then there is enough of it to be taken again.</summary>
    private const float Margin = 20;

    /// <summary>Where on the screen the middle of a thing may be taken. What lies nearer to the edge from the beginning may come back there.</summary>
    public static Rect RoomFor(Node thing, PointerEvent pointer)
    {
        var (area, start) = (AreaOf(pointer), OnScreen(MiddleOf(thing), pointer));
        return Rect.FromEdges(MathF.Min(area.Left + Margin, start.X), MathF.Min(area.Bottom + Margin, start.Y), MathF.Max(area.Right - Margin, start.X), MathF.Max(area.Top - Margin, start.Y));
    }

    /// <summary>Brings it back into this room, if it has just left it.</summary>
    public static void Keep(Node thing, PointerEvent pointer, Rect room)
    {
        var at = OnScreen(MiddleOf(thing), pointer);
        var back = new Vector2(Math.Clamp(at.X, room.Left, room.Right), Math.Clamp(at.Y, room.Bottom, room.Top));
        if (back == at)
            return;
        thing.Position += pointer.PressCamera is { IsAlive: true } camera ? camera.ScreenToWorld(back, thing.Position.Z) - camera.ScreenToWorld(at, thing.Position.Z) : new(back - at, 0);
    }

    private static Rect AreaOf(PointerEvent pointer) => pointer.PressCamera is { IsAlive: true } camera ? camera.ScreenArea : new(0, 0, Game.Current.Screen.Width, Screen.Height);

    private static Vector2 OnScreen(Vector3 place, PointerEvent pointer) => pointer.PressCamera is { IsAlive: true } camera ? camera.WorldToScreen(place) : place.AsVector2();

    /// <summary>Where one would take it again.</summary>
    private static Vector3 MiddleOf(Node thing) => thing.Get<Collider>() is { IsRunning: true } grip ? new(grip.Bounds.Center, thing.Position.Z) : thing.ExGetSeenMiddle();
}
