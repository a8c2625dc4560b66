namespace Tovana.Contents.Coding.Searching;

/// <summary>A piece of the way on which one thing can lie. Start and goal take nothing: they have no place for it.</summary>
public sealed class SearchTile : Component
{
    public const float Size = 140;

    private const float PopSeconds = 0.4f;

    public DropPlace? place;

    /// <summary>What lies here.</summary>
    public SearchThing? Thing => place?.Pieces.FirstOrDefault() as SearchThing;

    internal static SearchTile Add(Node map, Vector2 at, Sides sides, Paving paving, bool takes)
    {
        var node = map.Picture(Things.RoadPiece(sides, paving), at * Size, Size, order: 1).Node;
        node.Name = "piece of the way";
        if (takes)
            node.Area(new(Size));
        return node.Add<SearchTile>(tile => tile.place = takes ? node.Add<DropPlace>(static place => place.TakesAlong = true) : null);
    }

    internal void Appear()
    {
        Node.IsSwitchedOn = true;
        Node.ScaleTo(1, PopSeconds).From(new(0.2f)).Ease(Ease.OutBack);
    }
}
