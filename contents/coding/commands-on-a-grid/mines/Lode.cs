namespace Tovana.Contents.Coding.Mines;

/// <summary>A rock in which something precious shines. Each blow sets a piece of it free, and the rock gets smaller.</summary>
public sealed class Lode : Component
{
    private const float Height = 0.82f, PieceHeight = 0.4f, ShrinkSeconds = 0.25f, GoneSeconds = 0.4f;

    private static readonly Vector2[] s_places = [new(0.27f, 0), new(-0.26f, 0.02f), new(0.01f, 0.24f)];

    private Node _rock = null!;
    private ParticleSystem _splinters = null!, _sparkle = null!;

    /// <summary>What shines in it, in the order in which it comes out.</summary>
    public IReadOnlyList<Node> Pieces { get; private set; } = [];

    /// <param name="size">How wide a tile is.</param>
    public static Lode Add(Node parent, Vector2 at, float size, Picture piece, Color rock, int order)
    {
        var node = new Node("lode", parent) { LocalPosition = new(at, 0) };
        return node.Add<Lode>(own =>
        {
            own._rock = node.Picture(Ores.Rock(rock), default, size * Height, order).Node;
            own.Pieces = [.. s_places.Select((place, i) => node.Picture(piece, place * size, size * PieceHeight, order + 1 + i).Node)];
            own._splinters = node.Effect(Particles.Splash with { Also = [], Colors = [rock.Darker(0.4f), rock.Darker(0.2f), rock.Lighter(0.2f)] }, order: order + 10);
            own._sparkle = node.Effect(Particles.Sparkle with { Area = new Vector2(size * 0.9f, size * 0.7f), Rate = 4, Size = (30, 60) }, order: order + 10);
            own._sparkle.PlaysAtOnce = true;
        });
    }

    /// <summary>The next piece is free; where it goes is up to the miner.</summary>
    public Node Strike()
    {
        var piece = Pieces[0];
        Pieces = [.. Pieces.Skip(1)];
        _splinters.PlayOnce(piece.Position);
        if (Pieces.Count > 0)
            _rock.ScaleTo(_rock.LocalScale * 0.84f, ShrinkSeconds);
        else
        {
            _sparkle.Stop();
            _rock.ExFadeActive(false, GoneSeconds);
        }
        return piece;
    }
}
