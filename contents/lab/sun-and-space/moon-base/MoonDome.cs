namespace Tovana.Contents.Exp;

/// <summary>A dome on the moon, with a tunnel to each neighbour that it has.</summary>
public sealed class MoonDome : Component
{
    private Node _left = null!, _right = null!;

    public MoonModule Module { get; private set; } = null!;

    /// <param name="at">Its middle.</param>
    /// <param name="apart">From one dome to the next in a row: half of it is bridged by each tunnel.</param>
    public static MoonDome Add(Node parent, MoonModule module, Vector2 at, float height, float apart, int order)
    {
        var node = parent.Picture(module.Dome, at, height, order).Node;
        return node.Add<MoonDome>(dome =>
        {
            dome.Module = module;
            (dome._left, dome._right) = (Tunnel(-1), Tunnel(1));
            dome.Join(false, false);
        });

        Node Tunnel(int side) => node.Picture(s_tunnel, new(side * apart * 0.36f, -height * 0.36f), height * 0.3f, order - 1).Node;
    }

    /// <summary>Shows the tunnels that lead to a neighbour.</summary>
    public void Join(bool toTheLeft, bool toTheRight) => (_left.IsSwitchedOn, _right.IsSwitchedOn) = (toTheLeft, toTheRight);

    private static readonly Picture s_tunnel = Picture.Draw("tunnel on the moon", 110, 70, static p =>
    {
        p.Solid(Craft.Box(0, 0, 110, 62, 8), Color.Rgb(0xE4E8F2), 9);
        foreach (var x in new[] { -38, 0, 38 })
            p.Fill(Craft.Box(x, 0, 8, 62), Color.Rgb(0x9AA4BF));
    });
}
