using Tovana.Common.Script.BaseFramework.Cameras;
using Tovana.Common.Script.Manager.CommonUI.StageStateContent;

namespace Tovana.SchoolDebug.Robot;

/// <summary>
/// Whether the marks of the stages or the button that leaves lie on something that a child touches or reads, and whether a screen of 4 to 3
/// cuts it off.
/// </summary>
internal sealed class ThingsOutOfSight : Onlooker
{
    /// <summary>From this share of it on, a child misses it.</summary>
    private const float Hidden = 0.25f;

    private const float Narrow = Screen.Height * 4 / 3, OneStar = 66, WayOut = 132, WayOutSize = 140;

    private int _stage;

    public ThingsOutOfSight(Game game, Remarks remarks, Robot robot) : base(game, remarks) => robot.Looked += Look;

    private void Look(IReadOnlyList<PointerTarget> targets)
    {
        if (Stage == _stage || Game.Screen.MainCamera is not { } camera)
            return;
        _stage = Stage;
        var (width, stars) = (Game.Screen.Width, Game.Scenes.FindAll<StepItem>().Count() * OneStar);
        var marks = Rect.Around(new(width / 2, Screen.Height - 58), new(stars, 72));
        var (all, narrow) = (new Rect(0, 0, width, Screen.Height), Rect.Around(new(width / 2, Screen.Height / 2), new(Narrow, Screen.Height)));
        var (wayOut, narrowWayOut) = (WayOutOf(all), WayOutOf(narrow));
        // What the child can pull along, or flies over, comes to the middle.
        var travels = targets.Any(target => target.Kind == PointerTargetKind.Drag && target.Whole.Width > 1.2f * width) || camera.Node.Position.AsVector2() != Vector2.Zero;
        var written = Game.Scenes.FindAll<TextRenderer>().Where(static part => part is { Text.Length: > 0, Color.A: > 0.5f }).Select(part => (part.Node, OnScreen(part, camera)));
        foreach (var (thing, area) in targets.Select(static target => (target.Node, target.Whole)).Concat(written))
        {
            if (ShareOf(area, marks) > Hidden)
                Doubt(_stage, $"{NameOf(thing)} lies below the stars.");
            if (ShareOf(area, wayOut) > Hidden)
                Doubt(_stage, $"{NameOf(thing)} lies below the X.");
            if (travels || thing.FindAbove<AtEdge>() is not null || ShareOf(area, all) <= 1 - (Hidden / 2))
                continue;
            if (ShareOf(area, narrow) < 1 - Hidden)
                Doubt(_stage, $"{NameOf(thing)} is cut off at 4 to 3.");
            else if (ShareOf(area, narrowWayOut) > Hidden)
                Doubt(_stage, $"{NameOf(thing)} lies below the X at 4 to 3.");
        }
    }

    private static Rect WayOutOf(Rect screen) => Rect.Around(new(screen.Right - WayOut, screen.Top - WayOut), new(WayOutSize));

    /// <summary>What its letters cover, whatever room they were given.</summary>
    private static Rect OnScreen(TextRenderer text, Camera camera)
    {
        var letters = Rect.Around(text.Bounds.Center, text.PreferredSize * text.Node.Scale.AsVector2());
        var (from, to) = (camera.WorldToScreen(new(letters.Left, letters.Bottom, 0)), camera.WorldToScreen(new(letters.Right, letters.Top, 0)));
        return Rect.FromEdges(from.X, from.Y, to.X, to.Y);
    }

    private static float ShareOf(Rect thing, Rect area) =>
        thing.Overlaps(area) && thing.Common(area) is var common ? common.Width * common.Height / (thing.Width * thing.Height) : 0;
}
