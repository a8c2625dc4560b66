namespace Tovana.Contents.Coding.C0962;

/// <summary>Lays out the road with its mud and puddles, whoever stands beside it, and the car.</summary>
internal static class C0962Road
{
    private const float Wheels = -186, Verge = -112, CarSize = 1.2f, Mud = 760, MudAt = 500;

    private static readonly float[] s_holes = [C0962BgController.PartLength - 700, C0962BgController.PartLength + 500];

    private static readonly Color s_asphalt = Color.Rgb(0x8F8BA6), s_grass = Color.Rgb(0x8CCB6E), s_mud = Color.Rgb(0x9A6B45), s_water = Color.Rgb(0x7CC7EE);

    public static C0962CarManager Add(Node parent, C0962CarShareInfo info)
    {
        var background = parent.Add<C0962BgController>(own =>
        {
            own.land = Backdrops.Pasture.AddTo(parent);
            own.dirt = (MudAt - (Mud / 2), MudAt + (Mud / 2));
            own.waterHoles = s_holes;
            own.bgObjects = [FirstPart(parent), SecondPart(parent)];
        });
        var shadow = parent.Picture(Picture.Draw("shadow", 820, 80, static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(800, 60))), Color.Rgb(0x3A2B3C, 0.25f))), new(0, Wheels), 80, order: 9);
        var car = C0962CarObject.Add(parent, info, new(0, Wheels), CarSize, order: 10, Cast.Vezo);
        return parent.Add<C0962CarManager>(own => (own.car, own.background, own.shadow, own.splash) = (car, background, shadow, parent.Effect(Particles.Splash)));
    }

    private static Node FirstPart(Node parent)
    {
        var part = Part(parent, "mud", static p =>
        {
            p.Fill(Shape.Soft(new(MudAt - (Mud / 2), -190), new(MudAt - 200, -140), new(MudAt + 120, -150), new(MudAt + (Mud / 2), -200), new(MudAt + 220, -262), new(MudAt - 180, -270)), s_mud);
            for (var i = 0; i < 14; i++)
                p.Fill(Shape.Ellipse(Rect.Around(new(MudAt - 300 + (i * 46), -176 - (i * 37 % 60)), new(34, 14))), s_mud.Darker(0.2f));
        });
        part.Figure(Animals.Get("cow"), new(-420, Verge), 0.7f, order: 3);
        part.Picture(Pictures.Get("deciduous tree"), new(-900, Verge + 150), 340, order: 2);
        part.Figure(Cast.Komi, new(980, Verge), 0.7f, order: 3).State.Set(0, "greeting", loop: true);
        part.Picture(Pictures.Get("sunflower"), new(60, Verge + 54), 130, order: 2);
        return part;
    }

    private static Node SecondPart(Node parent)
    {
        var part = Part(parent, "puddles", static p =>
        {
            foreach (var hole in s_holes)
            {
                var at = new Vector2(hole - C0962BgController.PartLength, Wheels - 8);
                p.Fill(Shape.Ellipse(Rect.Around(at, new(230, 58))), s_asphalt.Darker(0.25f));
                p.Fill(Shape.Ellipse(Rect.Around(at, new(206, 44))), s_water);
                p.Fill(Shape.Ellipse(Rect.Around(at + new Vector2(-30, 8), new(80, 10))), Color.White.WithAlpha(0.6f));
            }
        });
        part.Picture(Pictures.Get("house with garden"), new(-260, Verge + 150), 340, order: 2);
        part.Figure(Cast.Dozo, new(60, Verge), 0.72f, order: 3).State.Set(0, "cheer", loop: true);
        part.Figure(Animals.Get("sheep"), new(820, Verge), 0.65f, order: 3);
        part.Picture(Pictures.Get("evergreen tree"), new(-950, Verge + 160), 360, order: 2);
        return part;
    }

    /// <summary>A stretch of road with grass on both sides. It covers the next one a little, or a line would show between them.</summary>
    private static Node Part(Node parent, string name, Action<Painter> draw)
    {
        const float Width = C0962BgController.PartLength + 4;
        var part = new Node(name, parent);
        var picture = Picture.Draw($"road with {name}", Width, 1080, p =>
        {
            p.Fill(Shape.Box(new(-Width / 2, -540, Width, 540 + Verge + 14)), s_grass);
            p.Fill(Shape.Box(new(-Width / 2, -310, Width, 310 + Verge - 12)), s_asphalt);
            foreach (var y in new[] { -310, Verge - 24 })
                p.Fill(Shape.Box(new(-Width / 2, y, Width, 10)), Color.White.WithAlpha(0.8f));
            for (var x = -1150; x < 1200; x += 200)
                p.Fill(Craft.Box(x, -222, 100, 10, 5), Color.White.WithAlpha(0.7f));
            for (var (i, x) = (0, -1170); x < 1190; (i, x) = (i + 1, x + 94))
                p.Fill(Shape.Soft(new(x - 20, -356 - (i * 53 % 150)), new(x, -330 - (i * 53 % 150)), new(x + 20, -356 - (i * 53 % 150))), s_grass.Darker(0.12f));
            draw(p);
        });
        part.Picture(picture, default, 1080, order: 1);
        return part;
    }
}
