using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.SchoolDebug.Robot;

/// <summary>Lets the first thing that can be carried go beside all places, again and again: so does who hasn't found out yet what to do with it.</summary>
internal sealed class Slipping(Game game)
{
    public const int Times = 7;

    private const int Columns = 12, Rows = 7;

    /// <summary>Nearer to where it lies that would be a tap.</summary>
    private const float ShortestWay = 150;

    /// <summary>So long it listens; and from the fifth on, since it may have erred before, it looks at what shall help it.</summary>
    private const float SecondsToListen = 0.5f, SecondsToLook = 5;

    private const int Patient = 5, MostBeginnings = 2;

    private int _slips, _beginnings;
    private Node? _slipped;

    public RobotTouch? Next(PointerTarget[] targets)
    {
        if (_slips == Times || targets.FirstOrDefault(static target => IsCarried(target)) is not { Node: { } thing } found || FindNowhere(thing, found.Point) is not { } nowhere)
            return null;
        // A place may have reached for the last one after all, such as by opening its lid: then it begins with another one. Some things are new each time.
        if (thing != _slipped && _slips > 0 && _beginnings++ < MostBeginnings)
            _slips = 0;
        (_slips, _slipped) = (_slips + 1, thing);
        return new(() => Slip(found.Point, nowhere, _slips >= Patient ? SecondsToLook : SecondsToListen), found) { Slip = _slips };
    }

    private static bool IsCarried(PointerTarget target) =>
        target is { Kind: PointerTargetKind.Drag, IsReachable: true } && target.Node.Get<LoosePiece>() is { GoesHome: true, IsLoose: true, Within: null };

    private async Task Slip(Vector2 from, Vector2 to, float rest)
    {
        await game.Input.Drag(from, to);
        await Wait.Seconds(rest);
    }

    /// <summary>The nearest point of the screen at which neither the finger nor the thing is over a place, or near the one that waits for it.</summary>
    private Vector2? FindNowhere(Node thing, Vector2 start)
    {
        if (game.Screen.MainCamera is not { } camera || thing.Get<LoosePiece>() is not { } piece)
            return null;
        Vector3[] held = [default, thing.ExGetSeenMiddle() - camera.ScreenToWorld(start), thing.Position - camera.ScreenToWorld(start)];
        DropPlace[] places = [.. game.Scenes.FindAll<DropPlace>(Among.Active).Where(place => !place.Node.IsBelow(thing))];
        var free = from column in Enumerable.Range(1, Columns - 1)
                   from row in Enumerable.Range(1, Rows - 1)
                   let point = game.Screen.Size * new Vector2((float)column / Columns, (float)row / Rows)
                   let finger = camera.ScreenToWorld(point)
                   where Vector2.Distance(point, start) > ShortestWay && !Array.Exists(places, place => Array.Exists(held, part => IsAt(place, finger + part)))
                   orderby Vector2.Distance(point, start)
                   select (Vector2?)point;
        return free.FirstOrDefault();

        bool IsAt(DropPlace place, Vector3 point) => place.DistanceTo(point) <= (place.Wants(piece) ? LoosePiece.FarthestMiss : 0);
    }
}
