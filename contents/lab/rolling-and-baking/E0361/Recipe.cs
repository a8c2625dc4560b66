namespace Tovana.Contents.Exp.E0361;

/// <summary>Grandmother's recipe for cupcakes, a picture for each step.</summary>
internal static class Recipe
{
    public const float Width = 660, Height = 450;

    private const float BowlHeight = 250, Table = -150, CakeHeight = 230;

    private static readonly Color s_dough = Color.Rgb(0xFFE2AE), s_milk = Color.Rgb(0xFDFDFF);

    private static readonly (float X, Flavour Flavour)[] s_row = [(-200, Flavour.Strawberry), (0, Flavour.Chocolate), (200, Flavour.Strawberry)];

    /// <summary>A heap of cream.</summary>
    private static Picture Swirl { get; } = Picture.Draw("heap of cream", 150, 110, static p =>
    {
        foreach (var (y, width) in new[] { (-32, 144), (0, 104), (28, 62) })
            p.Solid(Craft.Box(0, y, width, 42, 21), CupcakePictures.ColorOf(Cream.Vanilla), 6);
    });

    public static IReadOnlyList<RecipeStep> Steps { get; } =
    [
        new(E0361_SoundKey.bi_09, Page("flour and eggs", 0xFFE3B8, static p =>
        {
            Pour(p, 120, 84, Color.White);
            Bowl(p, Color.White);
            foreach (var (x, y) in new[] { (228, -150), (280, -164) })
                p.Draw(Pictures.Get("egg"), Rect.Around(new(x, y), new(96)));
        }), Pictures.Get("flour"), new(150, 130), 170, 62, static flour => flour.ShakePlace(new(14, 8), 2, count: 24), 2),
        new(E0361_SoundKey.bi_11, Page("milk", 0xCDE8F7, static p =>
        {
            Pour(p, -30, 60, s_milk);
            Bowl(p, s_dough.Lighter(0.4f));
        }), Pictures.Get("glass of milk"), new(40, 120), 170, 62, static milk => milk.ShakePlace(new(6, 10), 2, count: 14), 1),
        new(E0361_SoundKey.bi_13, Page("stirring", 0xD8F0C8, static p => Bowl(p, s_dough)),
            Pictures.Get("spoon"), new(-30, 85), 230, 180, static spoon => spoon.MoveBy(new(-90, 0), 0.45f).Ease(Ease.InOutSine).BackAndForth(), 1, 4),
        new(E0361_SoundKey.bi_15, Page("paper cases", 0xFFD3DF, static p =>
        {
            Pour(p, -14, 60, s_dough);
            foreach (var (x, flavour) in s_row)
                Cake(p, x, [CupcakePictures.Dough(flavour), CupcakePictures.Case(flavour, Mood.Glad)]);
        }), Things.Bowl(Colors.Red), new(60, 140), 110, 58, static bowl => bowl.ShakePlace(new(8, 8), 2, count: 14), 1, 3),
        new(E0361_SoundKey.bi_17, Page("baking", 0xFFDDB0, static p =>
        {
            p.Draw(Things.Oven(isOpen: true), Rect.Around(new(-60, 0), new(340, 415)));
            foreach (var (x, flavour) in s_row)
                p.Draw(CupcakePictures.Whole(flavour), Rect.Around(new((x * 0.38f) - 60, -10), new(72, 90)));
        }), Things.Clock(3), new(222, 70), 150, 0, static clock => clock.ShakePlace(new(10, 4), 2, count: 26), 2, 4),
        new(E0361_SoundKey.bi_19, Page("cream", 0xE3D8F8, static p =>
        {
            foreach (var (x, flavour) in s_row)
                Cake(p, x, [CupcakePictures.Whole(flavour, x != 0 ? Cream.Vanilla : null)]);
        }), Swirl, new(0, 120), 90, 0, static cream => Drop(cream, 105, 0.7f), 1, 5),
        new(E0361_SoundKey.bi_21, Page("strawberries", 0xFFC9C9, static p =>
        {
            foreach (var (x, flavour) in s_row)
            {
                Cake(p, x, [CupcakePictures.Whole(flavour, Cream.Vanilla)]);
                if (x != 0)
                    p.Draw(Pictures.Get("strawberry"), Rect.Around(new(x, 68), new(74)));
            }
        }), Pictures.Get("strawberry"), new(0, 160), 74, 0, static berry => Drop(berry, 92, 0.8f), 0, 4, 5),
        new(E0361_SoundKey.Box, Page("box", 0xFFEFA8, static p =>
        {
            p.Solid(Craft.Box(0, -70, 470, 160, 18), Colors.Pink.Darker(0.25f), 8);
            foreach (var (x, flavour) in s_row)
            {
                Cake(p, x * 0.78f, [CupcakePictures.Whole(flavour, Cream.Vanilla)], Table + 20);
                p.Draw(Pictures.Get("strawberry"), Rect.Around(new(x * 0.78f, 118), new(74)));
            }
            p.Solid(Craft.Box(0, -140, 500, 130, 18), Colors.Pink, 10);
            p.Fill(Craft.Box(0, -140, 46, 130), Colors.Yellow);
        }), Pictures.Get("ribbon"), new(0, 150), 120, 0, static bow => Drop(bow, 230, 0.9f), 0, 4, 5),
    ];

    /// <summary>However large the page is.</summary>
    private static void Drop(Node thing, float way, float seconds) => thing.JumpTo(thing.Parent!.ToWorld(thing.LocalPosition - new Vector3(0, way, 0)), 40, seconds);

    private static Picture Page(string name, uint wall, Action<Painter> draw) => Picture.Draw($"recipe {name}", Width, Height, p =>
        p.Within(Craft.Box(0, 0, Width, Height), p =>
        {
            p.Fill(Craft.Box(0, 0, Width, Height), Color.Rgb(wall));
            p.Fill(Craft.Box(0, Table - 40, Width, 150), Color.Rgb(0xA87452));
            draw(p);
        }));

    /// <summary>With something in it.</summary>
    private static void Bowl(Painter p, Color inside)
    {
        var size = new Vector2(270, 160) * (BowlHeight / 160);
        var area = Rect.Around(new(-60, -75), size);
        p.Draw(Things.Bowl(Colors.Red, Depth.Back), area);
        p.Fill(Shape.Ellipse(Rect.Around(new(-60, -5), new(370, 66))), inside);
        p.Draw(Things.Bowl(Colors.Red, Depth.Front), area);
    }

    /// <summary>Something that is poured, down to the bowl.</summary>
    private static void Pour(Painter p, float x, float from, Color color) =>
        p.Fill(Shape.Soft(new(x - 16, from), new(x + 16, from), new(x + 8, -60), new(x - 8, -60)), color);

    private static void Cake(Painter p, float x, IEnumerable<Picture> parts, float foot = Table - 30)
    {
        foreach (var part in parts)
            p.Draw(part, Rect.Around(new(x, foot + (CakeHeight / 2)), part.Size * (CakeHeight / part.Size.Y)));
    }
}
