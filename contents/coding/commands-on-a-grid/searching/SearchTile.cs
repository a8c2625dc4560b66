namespace Tovana.Contents.Coding.Searching;

/// <summary>A piece of the way on which one thing can lie. Start and goal take nothing.</summary>
public sealed class SearchTile : Component
{
    public const float Size = 140;

    private const float PopSeconds = 0.4f;

    /// <summary>Null where nothing can lie.</summary>
    public DropPlace? place;

    /// <summary>What lies here.</summary>
    public SearchThing? Thing => place?.Pieces.FirstOrDefault() as SearchThing;

    internal static SearchTile Add(Node map, Vector2 at, Sides sides, Paving paving, bool takes)
    {
        var node = map.Picture(Things.RoadPiece(sides, paving), at * Size, Size, order: 1).Node;
        node.Name = "piece of the way";
        node.Area(new(Size));
        var place = node.Add<DropPlace>(static place => place.TakesAlong = true);
        if (takes)
            return node.Add<SearchTile>(tile => tile.place = place);
        // What is let go here goes home, and not to the next piece of the way.
        place.Takes = static _ => false;
        return node.Add<SearchTile>();
    }

    internal void Appear()
    {
        Node.IsSwitchedOn = true;
        Node.ScaleTo(1, PopSeconds).From(new(0.2f)).Ease(Ease.OutBack);
    }
}
