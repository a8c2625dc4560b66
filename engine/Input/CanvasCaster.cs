namespace Tovana.Engine;

/// <summary>Lets pointers reach the graphics of the canvas on the same node.</summary>
public sealed class CanvasCaster : Caster
{
    private readonly List<Graphic> _found = [];

    internal override void Find(Vector2? point, List<RankedHit> hits)
    {
        if (Node.Get<Canvas>() is not { IsRunning: true } canvas)
            return;
        var camera = canvas.IsOverlay ? null : canvas.Camera ?? Game.Screen.MainCamera;
        if (camera is null && !canvas.IsOverlay)
            return;
        Vector2? at = point;
        if (point is { } onScreen && camera is not null)
        {
            var world = camera.ScreenToWorld(onScreen);
            at = new Vector2(world.X, world.Y);
        }
        _found.Clear();
        GraphicTree.Find(Node, at, _found);
        foreach (var graphic in _found)
            hits.Add(new RankedHit(
                new HitRank(camera?.Depth ?? float.MaxValue, canvas.SortingKey, Node.World.M43, graphic.Node.TreeIndex),
                new PointerHit(graphic, camera)));
    }
}
