using System.Collections.Concurrent;

namespace Tovana.Common.Script.Manager.Look;

/// <summary>Big round buttons that a small finger can't miss.</summary>
public static class RoundButtons
{
    private const float Size = 240, Rim = 106, Disk = 88, Lip = 7, IconSize = 150;

    private static readonly Color s_lipOfRim = Color.Rgb(0xDCD5EA);
    private static readonly ConcurrentDictionary<(Picture, Color), Picture> s_faces = [];

    /// <summary>A coloured disk with a sign on it and a white rim. It sounds when it is touched.</summary>
    public static Image RoundButton(this Component parent, Picture icon, Color color, float size, Action clicked, string? sound = null)
    {
        // One picture each, so that a button fades and falls asleep as a whole.
        var face = s_faces.GetOrAdd((icon, color), static key => Draw(key.Item1, key.Item2));
        var image = parent.Image(new Sprite(face), icon.Name).Place(new(0.5f), size: new(size));
        image.TouchButton(clicked, sound);
        return image;
    }

    private static Picture Draw(Picture icon, Color color) => Picture.Draw($"{icon.Name} button", Size, Size, p =>
    {
        p.Shadow(Shape.Circle(Rim - 4), Palette.Night.WithAlpha(0.28f), 9, y: -10);
        p.Fill(Shape.Circle(new(0, -Lip / 2), Rim), s_lipOfRim);
        p.Fill(Shape.Circle(new(0, Lip / 2), Rim - 2), Color.White);
        p.Fill(Shape.Circle(new(0, -Lip / 2), Disk), color.Darker(0.16f));
        p.Fill(Shape.Circle(new(0, Lip / 2), Disk - 2), Paint.Linear(new(0, Disk), new(0, -Disk), color.Lighter(0.16f), color));
        p.Draw(icon, Rect.Around(new(0, Lip / 2), new(IconSize)));
    });
}
