namespace Tovana.Contents.Math.MN501;

/// <summary>The lighthouse: a tower with three places for cards, and a lamp above them.</summary>
public sealed class MN501_Lever : Component
{
    /// <summary>How high its lowest card is.</summary>
    public const float LowestCard = 140;

    private const float Lamp = 700, BeamLength = 1500;
    private const int Order = 10;

    public SpriteRenderer lightObj = null!;

    /// <summary>The glass of the lamp while it is lit.</summary>
    private SpriteRenderer _lamp = null!;

    /// <param name="foot">Where it stands.</param>
    public static MN501_Lever Add(Node parent, Color color, Vector2 foot)
    {
        var tower = new Node("lighthouse", parent) { LocalPosition = new(foot, 0) }.Add<MN501_Lever>();
        var picture = Draw(color);
        tower.Node.Picture(picture, new(0, picture.Size.Y / 2 - 60), order: Order);
        tower.lightObj = tower.Node.Picture(s_beam, new(BeamLength / 2, Lamp - 130), order: Order - 1);
        tower._lamp = tower.Node.Picture(s_lamp, new(0, Lamp - 40), order: Order + 1);
        return tower;
    }

    /// <summary>The lamp goes on, and soon its beam comes and goes.</summary>
    public void Light()
    {
        foreach (var light in new[] { lightObj, _lamp })
        {
            light.Node.IsSwitchedOn = true;
            light.Color = Color.White.WithAlpha(0);
        }
        _lamp.FadeTo(1, 0.4f);
        lightObj.FadeTo(1, 1).OnComplete(() => lightObj.FadeTo(0.5f, 0.5f).BackAndForth());
    }

    protected override void OnCreate() => Staticfunction_Fennik.DeactiveList([lightObj.Node, _lamp.Node]);

    private static readonly Picture s_beam = Picture.Draw("beam of light", BeamLength, 620, static p =>
    {
        var (left, right) = (-BeamLength / 2, BeamLength / 2);
        var (bright, faint) = (Color.Rgb(0xFFF3B0).WithAlpha(0.85f), Color.Rgb(0xFFF3B0).WithAlpha(0));
        p.Fill(Shape.Polygon(new(left, 160), new(right, 200), new(right, -310), new(left, 100)), Paint.Linear(new(left, 0), new(right, 0), bright, faint));
    });

    private static readonly Picture s_lamp = Picture.Draw("lamp of a lighthouse", 420, 420, static p =>
    {
        p.Fill(Shape.Circle(210), Paint.Radial(Vector2.Zero, 210, Color.Rgb(0xFFF3B0).WithAlpha(0.9f), Color.Rgb(0xFFF3B0).WithAlpha(0)));
        p.Fill(Craft.Box(0, 0, 150, 112, 10), Color.Rgb(0xFFF6C4));
    });

    private static Picture Draw(Color color) => Picture.Draw($"lighthouse {color}", 520, 960, p => p.At(0, -420, p =>
    {
        const float Top = 650;
        var stone = Color.Rgb(0x8D8AA6);
        p.Solid(Shape.Soft(new(-250, -50), new(-225, 10), new(-120, 40), new(120, 44), new(220, 14), new(250, -50)), stone, 14);
        var tower = Shape.Polygon(new(-202, 20), new(-172, Top - 70), new(172, Top - 70), new(202, 20));
        p.Fill(tower, Colors.Cream);
        p.Within(tower, p =>
        {
            for (var i = 0; i < 3; i++)
                p.Fill(Craft.Box(0, LowestCard + (i * CardScene.Step), 440, CardScene.Step * 0.55f), color);
            p.Fill(Craft.Box(190, 300, 90, 700), Colors.Ink.WithAlpha(0.1f));
        });
        p.Solid(Craft.Box(0, Top - 62, 390, 34, 10), color.Darker(0.25f), 8);
        p.Fill(Craft.Box(0, Top + 10, 150, 116, 10), Color.Rgb(0x5D6A94));
        foreach (var x in new[] { -75, -25, 25, 75 })
            p.Fill(Craft.Box(x, Top + 10, 9, 116), Colors.Ink.Lighter(0.2f));
        p.Solid(Shape.Rounded(18, new(-118, Top + 62), new(0, Top + 150), new(118, Top + 62)), color, 12);
        p.Fill(Shape.Circle(new(0, Top + 146), 13), color.Darker(0.2f));
    }));
}
