namespace Tovana.Engine;

/// <summary>Lets pointers reach what is shown by the camera or canvas on the same node.</summary>
public abstract class Caster : Component
{
    /// <summary>Adds what lies under a point of the screen, or everything when no point is given.</summary>
    internal abstract void Find(Vector2? point, List<RankedHit> hits);

    internal override void OnSwitched(bool isRunning) => Game.Input.Hits.Set(this, isRunning);
}
