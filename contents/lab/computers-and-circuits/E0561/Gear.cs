namespace Tovana.Contents.Exp.E0561;

/// <summary>A gear that turns. Those beside it turn along, the other way round.</summary>
public sealed class Gear : Component
{
    private const float Tooth = 10.5f, ToothHeight = 13, Ahead = 4;

    private float _speed;

    /// <summary>In degrees a second.</summary>
    public float Speed { get; set; }

    /// <summary>From its middle to where it meets another one.</summary>
    public static float RadiusOf(int teeth) => teeth * Tooth;

    /// <param name="turned">Where its first tooth is, in degrees, so that it fits between those of another one.</param>
    public static Gear Add(Node parent, int teeth, Color color, Vector2 at, int order, float turned = 0)
    {
        var node = parent.Picture(Draw(teeth, color), at, order: order).Node;
        node.LocalAngles = new(0, 0, turned);
        return node.Add<Gear>();
    }

    protected override void OnUpdate()
    {
        _speed = float.Lerp(_speed, Speed, MathF.Min(1, Ahead * Game.Clock.Step));
        Node.LocalAngles += new Vector3(0, 0, _speed * Game.Clock.Step);
    }

    private static Picture Draw(int teeth, Color color) => Picture.Draw($"gear with {teeth} teeth {color}", 2 * RadiusOf(teeth + 3), 2 * RadiusOf(teeth + 3), p =>
    {
        var radius = RadiusOf(teeth);
        var gear = Shape.Circle(radius - ToothHeight);
        for (var i = 0; i < teeth; i++)
            gear = gear.Add(Shape.Rounded(5, new(radius - 22, -19), new(radius + ToothHeight, -10), new(radius + ToothHeight, 10), new(radius - 22, 19))
                .Transform(Matrix3x2.CreateRotation(MathF.Tau * i / teeth)));
        p.Fill(gear, color.Darker(0.25f));
        p.Fill(Shape.Circle(radius - ToothHeight - 4), color);
        p.Fill(Shape.Circle(radius * 0.62f), color.Lighter(0.25f));
        for (var i = 0; i < 4; i++)
            p.Fill(Shape.Circle(Vector2.Transform(new(radius * 0.42f, 0), Matrix3x2.CreateRotation(MathF.Tau * i / 4)), radius * 0.13f), color.Darker(0.3f));
        p.Fill(Shape.Circle(radius * 0.16f), color.Darker(0.4f));
    });
}
