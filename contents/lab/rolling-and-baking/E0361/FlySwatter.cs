namespace Tovana.Contents.Exp.E0361;

/// <summary>A fly swatter that comes from its side, smashes, and is gone again.</summary>
public sealed class FlySwatter : Component
{
    private const float Height = 420, Head = 130, Back = 60, SwingSeconds = 0.12f, RestSeconds = 0.5f, FadeSeconds = 0.2f;

    private float _back;

    /// <param name="side">1 for the one that comes from the right, -1 for the other.</param>
    public static FlySwatter Add(Node parent, Color color, int side) =>
        parent.Picture(Look(color), default, order: 6).Node.Add<FlySwatter>(swatter => swatter._back = -side * Back);

    /// <summary>Hits what is here.</summary>
    public void Smash(Vector3 at)
    {
        Game.Tweens.Kill(Node);
        var look = Node.Get<SpriteRenderer>()!;
        Game.Tweens.Kill(look);
        look.Color = look.Color.WithAlpha(1);
        Node.IsSwitchedOn = true;
        Node.Position = at - new Vector3(0, Head, 0);
        Node.LocalAngles = new(0, 0, _back);
        Node.SpinTo(default, SwingSeconds).Ease(Ease.InQuad);
        look.FadeTo(0, FadeSeconds).After(SwingSeconds + RestSeconds).OnComplete(() => Node.IsSwitchedOn = false);
    }

    protected override void OnCreate() => Node.IsSwitchedOn = false;

    private static Picture Look(Color color) => Picture.Draw($"fly swatter {color}", 200, Height, p =>
    {
        p.Solid(Craft.Box(0, -60, 16, 250, 8), Color.Rgb(0xC9D1DE), 5);
        p.Solid(Craft.Box(0, -145, 34, 120, 17), color.Darker(0.15f), 8);
        // One sees through its net.
        var net = Craft.Box(0, Head, 150, 136, 26);
        p.Fill(net, Color.White.WithAlpha(0.3f));
        p.Within(net, p =>
        {
            for (var i = -3; i <= 3; i++)
            {
                p.Fill(Craft.Box(i * 22, Head, 6, 136), color.Lighter(0.25f));
                p.Fill(Craft.Box(0, Head + (i * 22), 150, 6), color.Lighter(0.25f));
            }
        });
        p.Solid(Craft.Box(0, Head, 166, 152, 34).Cut(Craft.Box(0, Head, 138, 124, 22)), color, 6);
        p.Solid(Shape.Polygon(new(-34, 60), new(34, 60), new(10, 22), new(-10, 22)), color, 6);
    });
}
