namespace Tovana.Contents.Exp;

/// <summary>What a computer thinks, remembers and paints with. Each has a face, and speaks: the processor like a girl, the memory like a boy, the graphics card like a man.</summary>
internal static class ComputerParts
{
    /// <summary>How far the middles of the graphics card's fans are from its own.</summary>
    private const float FanX = 146, FanY = 4, TurnsASecond = 1.2f;

    private static readonly Color s_gold = Color.Rgb(0xF2C14E), s_chip = Color.Rgb(0x3B3A5A), s_plate = Color.Rgb(0xE9EDF5);

    /// <summary>Blows cool air. It can be laid over one that is painted on, and turns there.</summary>
    public static Picture Fan { get; } = Picture.Draw("computer fan", 124, 124, static p =>
    {
        p.Fill(Shape.Circle(60), s_chip);
        for (var blade = 0; blade < 5; blade++)
            p.At(Craft.Turned(0, 0, blade * 72), static p => p.Fill(Shape.Draw(static o => o.Move(0, 6).Curve(10, 44, 34, 42).Curve(44, 22, 6, 0).Close()), s_plate));
        p.Solid(Shape.Circle(15), s_gold, 4);
    });

    /// <summary>A chip with a metal plate, and golden pins on all sides.</summary>
    public static ShapeFriend Processor { get; } = new("processor girl", Color.Rgb(0x5B6FD0), Craft.Box(0, 0, 214, 214, 12).Add(Pins(-1)).Add(Pins(1)))
    {
        Marks = static p =>
        {
            foreach (var side in new[] { -1, 1 })
                p.Fill(Pins(side).Cut(Craft.Box(0, 0, 210, 210)), s_gold);
            p.Fill(Craft.Box(0, 4, 170, 170, 26), Color.Rgb(0x8FA2F2));
            p.Fill(Shape.Circle(new(-66, 70), 7), s_gold);
        },
    };

    /// <summary>A long card with a chip on either side, and golden contacts below.</summary>
    public static ShapeFriend Memory { get; } = new("memory boy", Color.Rgb(0x3FB58A), Craft.Box(0, 0, 380, 158, 14))
    {
        Marks = static p =>
        {
            for (var x = -170; x <= 170; x += 20)
                p.Fill(Craft.Box(x, -68, 12, 26, 3), s_gold);
            foreach (var x in new[] { -142, 142 })
            {
                p.Fill(Craft.Box(x, 14, 62, 96, 8), s_chip);
                p.Glint(Rect.Around(new(x, 48), new(40, 7)), 0.25f);
            }
        },
    };

    /// <summary>A wide card with a fan on either side.</summary>
    public static ShapeFriend GraphicsCard { get; } = new("graphics card man", Color.Rgb(0xE8695C), Craft.Box(0, 0, 430, 196, 30))
    {
        Marks = static p =>
        {
            p.Fill(Craft.Box(0, -92, 300, 20, 4), s_gold);
            foreach (var x in new[] { -FanX, FanX })
                p.Draw(Fan, Rect.Around(new(x, FanY), Fan.Size));
        },
    };

    public static IReadOnlyList<ShapeFriend> All { get; } = [Processor, Memory, GraphicsCard];

    /// <summary>Lets the fans turn for a while. False for a part that has none: only the graphics card has some.</summary>
    /// <param name="turns">How many times, if not as fast as ever.</param>
    public static bool SpinFans(SkeletonRenderer part, float seconds, float? turns = null)
    {
        if (part.Data!.Name != GraphicsCard.Name)
            return false;
        foreach (var x in new[] { -FanX, FanX })
        {
            var fan = part.Bone(ShapeFriend.Bone).Picture(Fan, new(x, FanY), order: part.SortingOrder + 1).Node;
            Tween.Between(0, 360 * (turns ?? TurnsASecond * seconds), seconds, angle => fan.LocalAngles = new(0, 0, angle)).On(fan).Ease(Ease.InOutQuad).OnComplete(fan.Destroy);
        }
        return true;
    }

    private static Shape Pins(int side)
    {
        var pins = Craft.Box(-72, side * 112, 18, 30, 4);
        for (var i = -2; i <= 2; i++)
            pins = pins.Add(Craft.Box(i * 36, side * 112, 18, 30, 4)).Add(Craft.Box(side * 112, i * 36, 30, 18, 4));
        return pins;
    }
}
