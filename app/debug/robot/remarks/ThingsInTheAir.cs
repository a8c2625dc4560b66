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

    /// <summary>So far above the ground a thing still stands, so small it may be anything, so small it drifts in water, and so large it is a place of its own.</summary>
    private const float Gap = 36, Small = 70, Light = 160, Large = 1500;

    /// <summary>Above this line are the marks of the stages, and the button that leaves.</summary>
    private const float Marks = 430;

    /// <summary>Films are looked at this many seconds after their beginning.</summary>
    private const float FilmSeconds = 1;

    /// <summary>A number that isn't larger, or a line of them that isn't higher, is only a sign that glows there.</summary>
    private const float Sign = 250, Line = 170;

    /// <summary>What belongs into the air, by words in the names of nodes and pictures.</summary>
    private static readonly string[] s_fliers =
    [
        "bee", "bird", "butterfly", "ladybug", "firefly", "moth", "dragon", "fairy", "owl", "parrot", "balloon", "rocket", "airplane", "helicopter", "drone", "ufo", "kite", "parachute",
        "cloud", "fog", "star", "moon", "sun", "planet", "snowflake", "drop", "firework", "bubble", "hand", "fish", "hook", "marks", "cover", "way",
        "lights", "island", "floe", "boat", "wagon", "eagle", "flying", "gap", "hints", "cargo ship", "submarine", "dove", "comet", "rainbow", "dot to join", "effect",
    ];

    /// <summary>What hangs on a wall, by the same words.</summary>
    private static readonly string[] s_hangings = ["board", "card", "sheet", "sign", "poster", "frame", "clock", "calendar", "lamp", "tile", "picture", "plate", "rack", "shelf"];

    /// <summary>Places before a wall.</summary>
    private static readonly string[] s_fronts = [Backdrops.HouseFront.Name, Backdrops.BuildingFront.Name];

    /// <summary>Where whoever has a face can swim, and small things drift; but a house can't.</summary>
    private static readonly string[] s_waters = [Backdrops.UnderWater.Name, Backdrops.SandySeabed.Name, Backdrops.Waterline.Name];

    private readonly HashSet<string> _films = [];
    private int _stage;
    private bool _isOver;

    public ThingsInTheAir(Game game, Remarks remarks, Robot robot) : base(game, remarks)
    {
        robot.Looked += _ => Look();
        WatchFilms().Forget();
    }

    public override void Conclude() => _isOver = true;

    private void Look()
    {
        if (Stage == _stage)
            return;
        _stage = Stage;
        foreach (var name in FindIn(Game))
            Doubt(_stage, $"{name} hangs in the air.");
    }

    /// <summary>Looks into each film as soon as all have taken their places.</summary>
    private async Task WatchFilms()
    {
        while (!_isOver)
        {
            await Wait.Seconds(FilmSeconds / 2);
            foreach (var player in Game.Scenes.FindAll<VideoPlayer>(Among.Active))
                if (player is { IsPlaying: true, Time: > FilmSeconds, Name: { } film, World: { } world } && _films.Add(film))
                    foreach (var name in FindIn(world))
                        Doubt(Stage, $"{name} hangs in the air of the film {film}.");
        }
    }

    private static IReadOnlyList<string> FindIn(Game world)
    {
        using var there = world.Enter();
        if (world.Scenes.Find<Panorama>() is not { } panorama || world.Screen.MainCamera is not { } camera || panorama.Backdrop.GroundAt(0) is null
            || panorama.Backdrop.Name == Backdrops.SpaceStation.Name)
            return [];
        var (pixels, width) = Photograph(camera, panorama);
        var things = Islands.Of(pixels, width).Select(area => (Area: area, InWorld: PlaceOf(area, camera, width))).ToArray();
        return [.. things.Where(thing => !Stands(thing.InWorld) && thing.Area.Y + thing.Area.Height < PictureHeight).Select(thing => NameIn(world, thing.InWorld, panorama)).OfType<string>()];

        bool Stands(Rect thing) => thing.Bottom <= (panorama.Backdrop.GroundAt(thing.Center.X) ?? 0) + Gap || panorama.Backdrop.Holds(new(thing.Center.X, thing.Bottom))
            || things.Any(other => other.InWorld != thing && IsOn(thing, other.InWorld));
    }

    /// <summary>What stands before the landscape, as pixels from the lower left.</summary>
    internal static (bool[] Pixels, int Width) Photograph(Camera camera, Panorama panorama)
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

    /// <summary>The name of the largest thing within an area; null where something there can fly or may hang, or is too small, too large or too high to tell.</summary>
    private static string? NameIn(Game world, Rect area, Panorama panorama)
    {
        if (area.Bottom >= Marks || area.Width is <= Small or >= Large || area.Height <= Small)
            return null;
        var parts = world.Scenes.FindAll<Renderer>().Where(part => area.Grow(20).Contains(part.Bounds.Center) && !part.Node.IsBelow(panorama.Node)).ToArray();
        // What hangs at the edge of the screen belongs to no place.
        if (parts.MaxBy(static part => part.Bounds.Width * part.Bounds.Height) is not { } largest || largest.Node.FindAbove<AtEdge>() is not null)
            return null;
        var (isInWater, hasFace) = (s_waters.Contains(panorama.Backdrop.Name), parts.Any(static part => part is ISkeletonView { Skeleton.Data: { } figure } && figure.FindBone("face") >= 0));
        // Friends don't stand on the sea, but what somebody has thrown away floats there.
        var isAfloat = !hasFace && panorama.Backdrop.Has(Place.Water) && panorama.Backdrop.Where(Place.Water).Contains(new(area.Center.X, area.Bottom));
        if (isInWater ? hasFace || area.Height < Light : isAfloat)
            return null;
        var (name, isWritten) = (NameOf(largest.Node), parts.Any(static part => part is IText || SeenNumber.IsOn(part)));
        var hasWalls = isInWater || panorama.Backdrop.IsInside || s_fronts.Contains(panorama.Backdrop.Name);
        var mayHang = (isWritten && (area.Height < Line || (area.Height < Sign && area.Width < Sign))) || (hasWalls && (isWritten || Speaks(s_hangings)));
        return mayHang || Speaks(s_fliers) || parts.Any(static part => part is SpriteRenderer { Sprite.Picture.Name: { } look } && look.Contains("Bubble", StringComparison.Ordinal)) ? null : name;

        bool Speaks(string[] words) => words.Any(word => name.Contains(word, StringComparison.OrdinalIgnoreCase));
    }
}
