namespace Tovana.Contents.Math.MM513.Scripts;

/// <summary>A friend's garden bed. Each plant has a plot of its own, and there is always one more than plants.</summary>
public sealed class MM513Bed : Component
{
    /// <summary>In the order in which they come into view. A free one shows a hole.</summary>
    public DropPlace[] plots = [];

    /// <summary>Whether it keeps what stands there, and takes nothing more.</summary>
    public bool isClosed;

    public IEnumerable<LoosePiece> Plants => plots.SelectMany(static plot => plot.Pieces);

    public int Count => Plants.Count();

    /// <summary>The next free plot comes into view with each new plant.</summary>
    public void ShowPlots()
    {
        foreach (var (i, plot) in plots.Index())
            plot.Node.IsSwitchedOn = i <= Count || !plot.IsFree;
    }

    /// <param name="isOver">Whether nothing more is sown.</param>
    public void Dig(bool isOver)
    {
        foreach (var plot in plots)
            plot.Node.Get<SpriteRenderer>()!.Enabled = plot.IsFree && !isClosed && !isOver;
    }
}
