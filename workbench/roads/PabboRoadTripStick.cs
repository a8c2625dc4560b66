/*
 * One handle serves whichever point Set gives it, and is hidden when that is null. A drag or
 * SetPosition moves the node, and both end in RefreshStickLine, which copies the node's place into
 * the point's stick and redraws the line. The node therefore leads, and the point follows it.
 */
namespace Tovana.Modules.RoadTrip.Terrain;

/// <summary>The handle of the chosen point, and the line that leads to it.</summary>
public sealed class PabboRoadTripStick : DragObject
{
    private const float Size = 90;
    private const int Order = 60;

    private static readonly Picture s_look = Picture.Draw("handle of a road", Size, Size, static p => p.Solid(Shape.Circle(17), Colors.Purple, 6));

    private LineRenderer _line = null!;

    /// <summary>Whose handle it is; null while none is chosen.</summary>
    public PabboRoadTripTerrainPoint? Point { get; private set; }

    public static PabboRoadTripStick Add(Node parent)
    {
        var look = parent.Picture(s_look, default, Size, Order).Node;
        look.Area(new(Size));
        look.IsSwitchedOn = false;
        // The line is made in the callback that sets up the handle, and sorted at 59, just below
        // the handle's 60.
        return look.Add<PabboRoadTripStick>(stick => stick._line = look.Add<LineRenderer>(static line =>
            (line.StartWidth, line.EndWidth, line.Color, line.SortingLayer, line.SortingOrder) = (8, 8, Colors.Purple, SortingLayers.Object, Order - 1)));
    }

    public void Set(PabboRoadTripTerrainPoint? point)
    {
        // Has to come before SetPosition, which writes into Point.
        Point = point;
        Node.IsSwitchedOn = point is not null;
        if (point is not null)
            SetPosition(point.stick);
    }

    /// <summary>
    /// Needs a chosen point, because RefreshStickLine dereferences it.
    /// </summary>
    public void SetPosition(Vector2 place)
    {
        Node.Position = new(place, 0);
        RefreshStickLine();
    }

    protected override void OnDragContents(PointerEvent pointer)
    {
        base.OnDragContents(pointer);
        RefreshStickLine();
    }

    private void RefreshStickLine()
    {
        Point!.stick = Node.Position.AsVector2();
        _line.SetPoints(new(Point.position, 0), Node.Position);
    }
}
