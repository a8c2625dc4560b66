namespace Tovana.Engine;

/// <summary>Lets pointers reach the graphics of the canvas on the same node.</summary>
public sealed class CanvasCaster : Caster
{
    private readonly List<Graphic> _found = [];

    internal override void Find(Vector2? point, List<RankedHit> hits)
    {
        if (Node.Get<Canvas>() is not { IsRunning: true } canvas || !CanvasGroup.Blocks(Node))
            return;
        var camera = canvas.ShownBy;
        if (camera is null ? !canvas.IsOverlay : camera.Target is not null)
            return;
        var place = point is { } onScreen && camera is not null ? camera.ScreenToWorld(onScreen, Node.Position.Z).AsVector2() : point;
        _found.Clear();
        GraphicTree.Find(Node, place, _found);
        foreach (var graphic in _found)
            hits.Add(new RankedHit(HitRank.Of(graphic.Node, canvas, camera?.Depth ?? float.MaxValue), new PointerHit(graphic, camera)));
    }
}
