namespace Tovana.SchoolDebug;

/// <summary>
/// A table for what a kit has, also for what no lecture uses: its pieces are listed by their names, and the chosen one can be touched and tried.
/// A new scene is one class in the folder kits, called by the next free code; nothing has to be registered.
/// </summary>
public abstract class KitScene : ToolScene
{
    /// <summary>The pieces, and what puts each onto the table.</summary>
    protected abstract IEnumerable<(string Name, Action<KitStage> Show)> Pieces { get; }

    protected sealed override void Build() => Open<KitStage>(Code, stage => stage.pieces = [.. Pieces]);
}
