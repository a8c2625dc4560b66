namespace Tovana.Contents.Logic.LM413;

/// <summary>A rock to hide behind. Where nobody else hides, a small animal lives.</summary>
public sealed class LM413_Rock : BaseClickItem
{
    public const float Height = 300;

    /// <summary>So far above its foot nobody behind it is seen.</summary>
    public const float Hidden = 28;

    private const float AnimalHeight = 180, PeepHeight = 205, PeepSeconds = 0.35f, AirAbove = 140;

    private Node? _animal;

    public static LM413_Rock Add(Node parent, Vector2 foot, string? animal, int order)
    {
        var node = new Node(animal ?? "rock", parent) { LocalPosition = new(foot, 0) };
        node.Picture(Pictures.Get("rock"), new(0, Height / 2), Height, order);
        // Whoever touches the air in which Vezo's head was seen means the rock below.
        node.Area(new(Height, Height + AirAbove), new(0, (Height + AirAbove) / 2));
        BrightEdge.Add(node);
        return node.Add<LM413_Rock>(rock => rock._animal = animal is null ? null : node.Picture(Pictures.Get(animal), new(0, Hidden + (AnimalHeight / 2)), AnimalHeight, order - 20).Node);
    }

    /// <summary>Who lives here looks over the rock; gone again, it ends.</summary>
    public async Task Peep(Task words, CancellationToken token)
    {
        if (_animal is null)
            return;
        await _animal.MoveBy(new(0, PeepHeight), PeepSeconds).Finished(token);
        try
        {
            await words;
        }
        finally
        {
            await _animal.MoveBy(new(0, -PeepHeight), PeepSeconds).Finished(token);
        }
    }
}
