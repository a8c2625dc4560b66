namespace Tovana.Modules.Painting;

/// <summary>Something to stick on. It lets itself be taken as long as the tray is there that it came from.</summary>
public sealed class Decoration : LoosePiece
{
    internal DecorTray tray = null!;
    internal bool isOver;

    /// <summary>What it shows.</summary>
    public Picture Kind { get; internal set; } = null!;

    protected override bool IsTouchable => tray is { IsAlive: true, Node.IsActive: true };
}
