using Tovana.Stock;

namespace Tovana.SchoolDebug.Robot;

/// <summary>
/// Whether all that is seen stands on something. It takes a picture without the landscape: what hangs together there has to touch the
/// ground somewhere.
/// </summary>
internal sealed class ThingsInTheAir : Onlooker
{
    private const int PictureHeight = 180;

    /// <summary>So far above the ground a thing still stands, so small it may be anything, and so large it is a place of its own.</summary>
    private const float Gap = 36, Small = 70, Large = 1500;

    /// <summary>Above this line are the marks of the stages, and the button that leaves.</summary>
    private const float Marks = 430;

    /// <summary>What belongs into the air, by words in the names of nodes and pictures.</summary>
    private static readonly string[] s_fliers =
    [
        "bee", "bird", "butterfly", "ladybug", "firefly", "moth", "dragon", "fairy", "owl", "parrot", "balloon", "rocket", "airplane", "helicopter", "ufo", "kite", "parachute",
        "cloud", "fog", "star", "moon", "sun", "planet", "snowflake", "drop", "firework", "bubble", "hand", "fish", "hook", "marks", "cover",
    ];

    private int _stage;

    public ThingsInTheAir(Game game, Remarks remarks, Robot robot) : base(game, remarks) => robot.Looked += _ => Look();

    private void Look()
    {
        if (Stage == _stage)
            return;
        _stage = Stage;
        if (Game.Scenes.Find<Panorama>() is not { } panorama || panorama.Backdrop.GroundAt(0) is null || Game.Screen.MainCamera is not { } camera)
            return;
        var (pixels, width) = Photograph(camera, panorama);
        foreach (var area in Islands.Of(pixels, width))
        {
            var (from, to) = (Place(camera, area.X, area.Y, width), Place(camera, area.X + area.Width, area.Y + area.Height, width));
            var thing = Rect.FromEdges(from.X, from.Y, to.X, to.Y);
            var stands = thing.Bottom <= (panorama.Backdrop.GroundAt(thing.Center.X) ?? 0) + Gap || panorama.Backdrop.Holds(new(thing.Center.X, thing.Bottom));
            if (!stands && thing.Bottom < Marks && thing.Width is > Small and < Large && thing.Height > Small && NameIn(thing, panorama) is { } name)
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

    private static Vector3 Place(Camera camera, int x, int y, int width) => camera.ViewportToWorld(new((float)x / width, (float)y / PictureHeight));

    /// <summary>The name of the largest thing within an area; null where something there can fly.</summary>
    private string? NameIn(Rect area, Panorama panorama)
    {
        var parts = Game.Scenes.FindAll<Renderer>().Where(part => area.Grow(20).Contains(part.Bounds.Center) && !part.Node.IsBelow(panorama.Node)).ToArray();
        if (parts.MaxBy(static part => part.Bounds.Width * part.Bounds.Height) is not { } largest)
            return null;
        var name = NameOf(largest.Node);
        return s_fliers.Any(flier => name.Contains(flier, StringComparison.OrdinalIgnoreCase)) ? null : name;
    }
}
