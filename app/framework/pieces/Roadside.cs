namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>What stands around a road seen from above, wherever the road leaves room.</summary>
/// <param name="taken">The road, and what else must stay free.</param>
public sealed class Roadside(Node stage, IEnumerable<Rect> taken)
{
    private const float Gap = 32, WatcherHeight = 150;
    private const int Strewn = 40;

    /// <summary>Buttons and stars have their own room.</summary>
    private static readonly Rect[] s_kept = [new(550, 330, 410, 210), new(-210, 440, 420, 100)];

    /// <summary>Where feet and trunks touch the ground: first at both sides of the road, then farther away, then in small gaps.</summary>
    private static readonly Vector2[] s_places =
    [
        new(610, 60), new(-620, 110), new(630, -210), new(-610, -190), new(420, -240), new(-390, -260), new(-430, 250), new(420, 240),
        new(-840, 250), new(845, 170), new(-860, -60), new(870, -90), new(-830, -330), new(820, -360), new(-640, 330), new(0, -290),
        new(250, -300), new(-200, -290), new(-250, 350), new(260, 350), new(-740, 0), new(740, -60), new(-470, 40), new(470, 60), new(-730, -230), new(730, -250), new(-330, -120), new(330, -120),
    ];

    /// <summary>It tells that something stands there, though all else is seen from above.</summary>
    private static readonly Picture s_shadow = Picture.Draw("shadow on the ground", 200, 40, static p => p.Fill(Shape.Ellipse(new(-100, -20, 200, 40)), Color.Rgb(0x23304A, 0.16f)));

    private readonly List<Rect> _taken = [.. taken, .. s_kept];

    /// <summary>Friends who look at the road.</summary>
    public List<SkeletonRenderer> Watchers { get; } = [];

    /// <summary>Nothing shall stand there.</summary>
    public void Keep(Rect room) => _taken.Add(room);

    /// <summary>Somebody who looks on.</summary>
    public void Invite(SkeletonData friend)
    {
        var size = new Vector2(friend.Bounds.Width / friend.Bounds.Height, 1) * WatcherHeight;
        var at = s_places.First(place => Take(place, size));
        var figure = stage.Figure(friend, at, order: OrderAt(at), height: WatcherHeight);
        figure.Node.Area(new(130), new(0, WatcherHeight / 2));
        figure.Skeleton.ScaleX = at.X > 0 ? -1 : 1;
        Watchers.Add(figure);
    }

    /// <summary>Puts these things wherever they have room, one after the other.</summary>
    public void Fill(IReadOnlyList<(Picture Picture, float Height)> things)
    {
        var next = 0;
        foreach (var place in s_places)
            if (Place(place, things[next % things.Count]))
                next++;
    }

    /// <summary>Puts small things here and there, also into the middle, which a short road leaves empty.</summary>
    public void Strew(IReadOnlyList<(Picture Picture, float Height)> things)
    {
        var next = 0;
        for (var i = 0; i < Strewn; i++)
            // Steps by the golden section fill the width evenly.
            if (Place(new(-860 + (i * 0.618034f % 1 * 1720), -300 + (i * 680f / Strewn)), things[next % things.Count]))
                next++;
    }

    private bool Place(Vector2 feet, (Picture Picture, float Height) thing)
    {
        var (picture, height) = thing;
        var size = picture.Size * (height / picture.Size.Y);
        if (!Take(feet, size))
            return false;
        stage.Picture(s_shadow, feet + new Vector2(0, height * 0.04f), size.X * 0.16f, OrderAt(feet) - 1);
        stage.Picture(picture, feet + new Vector2(0, height / 2), height, OrderAt(feet));
        return true;
    }

    private bool Take(Vector2 feet, Vector2 size)
    {
        var room = new Rect(feet.X - (size.X / 2), feet.Y, size.X, size.Y);
        if (_taken.Any(room.Grow(Gap).Overlaps))
            return false;
        _taken.Add(room);
        return true;
    }

    /// <summary>Whoever stands farther down is in front; all are behind the tray.</summary>
    private static int OrderAt(Vector2 feet) => 5 - (int)(feet.Y / 100);
}
