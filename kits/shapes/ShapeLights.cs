namespace Tovana.Modules.Shapes;

/// <summary>Lights on the corners and sides of a living shape. They are dark at first, and can be touched all the same.</summary>
public sealed class ShapeLights : Component
{
    private const float CornerSize = 74, SideWidth = 30, Touch = 120, FadeSeconds = 0.3f, LightSeconds = 0.6f, FirstSeconds = 1.4f, NextSeconds = 0.3f;
    /// <summary>How much of the shortest side a corner takes at most, and how much of a side belongs to its corners, measured in what can be touched of one.</summary>
    private const float LargestCorner = 0.4f, CornerShare = 1.2f;

    private const int Above = 5;

    internal static readonly Color Glow = Color.Rgb(0xFFE45C);

    public IReadOnlyList<Node> Corners { get; private set; } = [];

    public IReadOnlyList<Node> Sides { get; private set; } = [];

    public IEnumerable<Node> All => Corners.Concat(Sides);

    public static ShapeLights Add(LivingShape shape)
    {
        var (on, order) = (shape.Figure.Bone(ShapeFriend.Bone), shape.Figure.SortingOrder + Above);
        var lights = shape.Node.Add<ShapeLights>();
        var touch = shape.Friend.Sides.Select(static side => Vector2.Distance(side.From, side.To) * LargestCorner).Append(Touch / shape.Size).Min();
        lights.Corners = [.. shape.Friend.Corners.Select(corner =>
        {
            var light = on.Picture(s_corner, corner, CornerSize, order).Node;
            light.Area(new(touch));
            return light;
        })];
        lights.Sides = [.. shape.Friend.Sides.Select(side =>
        {
            var way = side.To - side.From;
            var light = on.Picture(Line(way.Length()), (side.From + side.To) / 2, SideWidth * 2, order).Node;
            light.LocalAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
            // A face begins close to its sides: whoever touches them finds more room outside.
            light.Area(new(way.Length() - (CornerShare * touch), touch), new(0, -touch / 4));
            return light;
        })];
        foreach (var light in lights.All)
        {
            light.Name = lights.Corners.Contains(light) ? "corner" : "side";
            light.ExSetAlpha(0);
        }
        return lights;
    }

    /// <summary>All at once, with one sound.</summary>
    public void Light(IReadOnlyList<Node> lights, string soundKey)
    {
        SoundLoader.PlaySfxFromKey(soundKey);
        foreach (var light in lights)
            Light(light);
    }

    /// <summary>One after the other, each with a sound.</summary>
    public async Task LightOneByOne(IReadOnlyList<Node> lights, string soundKey, CancellationToken token)
    {
        foreach (var light in lights)
        {
            SoundLoader.PlaySfxFromKey(soundKey);
            Light(light);
            await Wait.Seconds(LightSeconds, token);
        }
    }

    public void Darken(float seconds = FadeSeconds)
    {
        foreach (var light in All)
            Fade(light, 0, seconds);
    }

    /// <summary>Shows a child who hesitates where they are: they glow one after the other, and then perhaps all at once. They go out as soon as the child acts.</summary>
    public async Task Blink(IReadOnlyList<Node> lights, bool alsoTogether, CancellationToken token)
    {
        try
        {
            foreach (var light in lights)
            {
                Fade(light, 1, FadeSeconds);
                // The hand touches the first one meanwhile.
                await Wait.Seconds(light == lights[0] ? FirstSeconds : NextSeconds, token);
                Fade(light, 0, FadeSeconds);
                await Wait.Seconds(FadeSeconds, token);
            }
            if (!alsoTogether)
                return;
            foreach (var light in lights)
                Fade(light, 1, LightSeconds);
            await Wait.Seconds(LightSeconds, token);
            Darken(LightSeconds);
            await Wait.Seconds(LightSeconds, token);
        }
        finally
        {
            Darken();
        }
    }

    /// <summary>What began last counts: a light that still comes goes out as soon as the child has touched something.</summary>
    private static void Fade(Node light, float alpha, float seconds)
    {
        light.Game.Tweens.Kill(light.Get<SortingGroup>()!);
        light.ExFadeTo(alpha, seconds);
    }

    private static void Light(Node light)
    {
        Fade(light, 1, LightSeconds);
        light.Pulse(1.25f);
    }

    private static readonly Picture s_corner = Picture.Draw("corner light", CornerSize, CornerSize, static p =>
    {
        p.Fill(Shape.Circle(CornerSize / 2), Glow.WithAlpha(0.45f));
        p.Fill(Shape.Circle(CornerSize * 0.36f), Glow);
        p.Fill(Shape.Circle(CornerSize * 0.2f), Color.White);
    });

    private static Picture Line(float length) => Picture.Draw($"side light {length}", length, SideWidth * 2, p =>
    {
        p.Fill(Craft.Box(0, 0, length, SideWidth * 1.5f, SideWidth), Glow.WithAlpha(0.45f));
        p.Fill(Craft.Box(0, 0, length - 12, SideWidth, SideWidth / 2), Glow);
        p.Fill(Craft.Box(0, 0, length - 28, SideWidth * 0.4f, SideWidth / 5), Color.White);
    });
}
