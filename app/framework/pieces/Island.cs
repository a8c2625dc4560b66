using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A small island in the sea or in the sky, with a number, which a cloud can hide.</summary>
public sealed class Island : Component
{
    private const float CoverSeconds = 0.6f, CoverDrift = 180, DipSeconds = 0.3f, Dip = 14;

    private SpriteRenderer _cover = null!;

    /// <summary>The sign on its shore.</summary>
    public Numeral Number { get; private set; } = null!;

    /// <summary>Where somebody stands who lands on it.</summary>
    public Node Landing { get; private set; } = null!;

    public bool IsCovered { get; private set; }

    internal static Island Add(Node parent, string number, Vector2 at, Picture ground, float size, int order)
    {
        var island = new Node($"island {number}", parent) { LocalPosition = new(at, 0) }.Add<Island>();
        island.Node.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        var cover = Things.Fog();
        island.Node.Picture(ground, Vector2.Zero, ground.Size.Y * size);
        island.Number = island.Node.Numeral(number, new Vector2(0, -42) * size, 118 * size, Colors.Ink, order: 2);
        island.Landing = new Node("landing", island.Node) { LocalPosition = new(new Vector2(88, 8) * size, 0) };
        island._cover = island.Node.Picture(cover, new Vector2(0, 40) * size, cover.Size.Y * size, order: 50);
        island._cover.Color = Color.White.WithAlpha(0);
        return island;
    }

    /// <summary>Gives way a little to somebody who lands on it, and comes up again.</summary>
    public void Sink()
    {
        Node.JumpTo(Node.Position, -Dip, DipSeconds);
        Number.Node.Pulse(1.3f);
    }

    /// <summary>Lets a cloud come down on it, or fly off.</summary>
    public Task Cover(bool isCovered = true)
    {
        IsCovered = isCovered;
        _cover.FadeTo(isCovered ? 1 : 0, CoverSeconds);
        return _cover.Node.MoveLocalXTo(isCovered ? 0 : CoverDrift, CoverSeconds).Finished(Lifetime.Token);
    }
}
