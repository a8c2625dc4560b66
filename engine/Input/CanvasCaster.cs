namespace Tovana.Engine;

/// <summary>Lets pointers reach the graphics of the canvas on the same node.</summary>
public sealed class CanvasCaster : Caster
{
    internal override void Find(Vector2? point, List<RankedHit> hits) { }
}
