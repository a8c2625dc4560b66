using Tovana.Common.Script.BaseFramework.Cameras;
using Tovana.Stock;

namespace Tovana.SchoolDebug.Robot;

/// <summary>
/// Whether all that is seen stands on something. It takes a picture without the landscape: what hangs together there has to touch the
/// ground somewhere.
/// </summary>
internal sealed class ThingsInTheAir : Onlooker
{
    /// <summary>Enough for the string of a lantern to be seen.</summary>
    private const int PictureHeight = 540;

    /// <summary>So far above the ground a thing still stands, so small it may be anything, and so large it is a place of its own.</summary>
    private const float Gap = 36, Small = 70, Large = 1500;

    /// <summary>Above this line are the marks of the stages, and the button that leaves.</summary>
    private const float Marks = 430;

    /// <summary>A number that isn't larger, or a line of them that isn't higher, is only a sign that glows there.</summary>
    private const float Sign = 250, Line = 170;

    /// <summary>What belongs into the air, by words in the names of nodes and pictures.</summary>
    private static readonly string[] s_fliers =
    [
        "bee", "bird", "butterfly", "ladybug", "firefly", "moth", "dragon", "fairy", "owl", "parrot", "balloon", "rocket", "airplane", "helicopter", "drone", "ufo", "kite", "parachute",
        "cloud", "fog", "star", "moon", "sun", "planet", "snowflake", "drop", "firework", "bubble", "hand", "fish", "hook", "marks", "cover", "way",
        "lights", "island", "floe", "boat", "wagon", "eagle", "flying", "gap",
    ];

    /// <summary>What hangs on a wall, by the same words.</summary>
    private static readonly string[] s_hangings = ["board", "card", "sheet", "sign", "frame", "clock", "calendar", "lamp", "tile", "picture", "plate", "rack", "shelf"];

    /// <summary>Places before a wall.</summary>
    private static readonly string[] s_fronts = [Backdrops.HouseFront.Name, Backdrops.BuildingFront.Name];

    private static readonly string[] s_floating = [Backdrops.UnderWater.Name, Backdrops.Waterline.Name, Backdrops.SpaceStation.Name];

    private int _stage;

    public ThingsInTheAir(Game game, Remarks remarks, Robot robot) : base(game, remarks) => robot.Looked += _ => Look();

    private void Look()
    {
        if (Stage == _stage)
            return;
        _stage = Stage;
        if (Game.Scenes.Find<Panorama>() is not { } panorama || Game.Screen.MainCamera is not { } camera)
            return;
        // Where there is no land, under water and in space, everything floats.
        if (panorama.Backdrop.GroundAt(0) is null || s_floating.Contains(panorama.Backdrop.Name))
            return;
        var (pixels, width) = Photograph(camera, panorama);
        var things = Islands.Of(pixels, width).Select(area => (Area: area, InWorld: PlaceOf(area, camera, width))).ToArray();
        foreach (var (area, thing) in things)
        {
            var stands = thing.Bottom <= (panorama.Backdrop.GroundAt(thing.Center.X) ?? 0) + Gap || panorama.Backdrop.Holds(new(thing.Center.X, thing.Bottom))
                || things.Any(other => other.InWorld != thing && IsOn(thing, other.InWorld));
            var hangsFromAbove = area.Y + area.Height >= PictureHeight;
            if (!stands && !hangsFromAbove && thing.Bottom < Marks && thing.Width is > Small and < Large && thing.Height > Small && NameIn(thing, panorama) is { } name)
                Doubt(_stage, $"{name} hangs in the air.");
        }
    }

    /// <summary>What stands before the landscape, as pixels from the lower left.</summary>
    private static (bool[] Pixels, int Width) Photograph(Camera camera, Panorama panorama)
    {
        var (background, parts) = (camera.Background, panorama.Node.FindAll<SpriteRenderer>().Where(static part => part.Enabled).ToArray());
        foreach (var part in parts)
            part.Enabled = false;
        camera.Background = Color.Clear;
        using var picture = camera.TakePicture(PictureHeight);
        camera.Background = background;
        foreach (var part in parts)
            part.Enabled = true;
        return ([.. picture.GetPixels().Select(static pixel => pixel.A > 40)], picture.Width);
    }

    private static Rect PlaceOf(RectInt area, Camera camera, int width)
    {
        var (from, to) = (At(area.X, area.Y), At(area.X + area.Width, area.Y + area.Height));
        return Rect.FromEdges(from.X, from.Y, to.X, to.Y);

        Vector3 At(int x, int y) => camera.ViewportToWorld(new((float)x / width, (float)y / PictureHeight));
    }

    /// <summary>Whether something stands on another thing, or glows above it.</summary>
    private static bool IsOn(Rect thing, Rect other) =>
        thing.Center.X > other.Left && thing.Center.X < other.Right && other.Width > Small && MathF.Abs(thing.Bottom - other.Top) < Gap;

    /// <summary>The name of the largest thing within an area; null where something there can fly or may hang.</summary>
    private string? NameIn(Rect area, Panorama panorama)
    {
        var parts = Game.Scenes.FindAll<Renderer>().Where(part => area.Grow(20).Contains(part.Bounds.Center) && !part.Node.IsBelow(panorama.Node)).ToArray();
        // What hangs at the edge of the screen belongs to no place.
        if (parts.MaxBy(static part => part.Bounds.Width * part.Bounds.Height) is not { } largest || largest.Node.FindAbove<AtEdge>() is not null)
            return null;
        var (name, isWritten) = (NameOf(largest.Node), parts.Any(static part => part is IText || SeenNumber.IsOn(part)));
        var hasWalls = panorama.Backdrop.IsInside || s_fronts.Contains(panorama.Backdrop.Name);
        var mayHang = (isWritten && (area.Height < Line || (area.Height < Sign && area.Width < Sign))) || (hasWalls && (isWritten || Speaks(s_hangings)));
        return mayHang || Speaks(s_fliers) || parts.Any(static part => part is SpriteRenderer { Sprite.Picture.Name: { } look } && look.Contains("Bubble", StringComparison.Ordinal)) ? null : name;

        bool Speaks(string[] words) => words.Any(word => name.Contains(word, StringComparison.OrdinalIgnoreCase));
    }
}
