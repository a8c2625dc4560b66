using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.SchoolDebug.Robot;

/// <summary>Whether something that was carried out of the picture stays there, where nobody sees it.</summary>
internal sealed class ThingsThrownAway : Onlooker
{
    public ThingsThrownAway(Game game, Remarks remarks, Robot robot) : base(game, remarks) => robot.Touched += Look;

    private void Look(RobotTouch touch)
    {
        // What stays where it is, and only has a line that follows the finger, may reach beyond; and what glides home may ride off there on a belt.
        if (touch is not { IsThrown: true, Thing.Node: { IsAlive: true, IsActive: true } thing } || thing.Get<DragObject>() is null or LoosePiece { GoesHome: true } || Game.Screen.MainCamera is not { } camera || thing.ExGetSeenArea() is not { } seen)
            return;
        var (from, to) = (camera.WorldToScreen(new(seen.Left, seen.Bottom, 0)), camera.WorldToScreen(new(seen.Right, seen.Top, 0)));
        if (!Rect.FromEdges(from.X, from.Y, to.X, to.Y).Overlaps(camera.ScreenArea))
            Fault(Stage, $"{NameOf(thing)} stays beyond the edge of the picture, where nobody can take it again.");
    }
}
