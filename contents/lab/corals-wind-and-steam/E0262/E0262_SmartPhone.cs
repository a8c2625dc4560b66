namespace Tovana.Contents.Exp.E0262;

/// <summary>The puppy's phone, and what is on it.</summary>
internal static class E0262_SmartPhone
{
    private static readonly Vector2 s_size = new(470, 800), s_screen = new(426, 690);
    private static readonly Color s_frame = Color.Rgb(0x3B3A5A);

    public static Picture Body { get; } = Picture.Draw("puppy's phone", s_size.X + 30, s_size.Y + 30, static p =>
    {
        var frame = Craft.Box(0, 0, s_size.X, s_size.Y, 70);
        p.Lift(frame);
        p.Solid(frame, s_frame, 10);
        p.Fill(Craft.Box(0, 0, s_screen.X, s_screen.Y, 30), Color.Rgb(0x8ED1F2));
        p.Draw(Pictures.Get("paw prints"), Rect.Around(default, new(170)));
        p.Fill(Craft.Box(0, 372, 110, 14, 7), s_frame.Lighter(0.3f));
    });

    public static Picture Photos { get; } = Screen("photos", Color.Rgb(0xFFF3D6), static p =>
    {
        Picture[] photos =
        [
            new StoryPicture(Colors.Green).Friend(PuppyCase.Puppy, -60, Mood.Glad).Thing("soccer ball", 90, 110).ToPicture(),
            new StoryPicture(Colors.Blue).Friend(PuppyCase.Puppy, -80, Mood.Glad).Friend(Cast.Bimo, 80, Mood.Glad, looksLeft: true).ToPicture(),
            new StoryPicture(Colors.Yellow).Friend(PuppyCase.Puppy, 60, Mood.Proud, "correct").Thing("basketball", -100, 110).ToPicture(),
        ];
        foreach (var (i, photo) in photos.Index())
            p.Draw(photo, Rect.Around(new(0, 222 - (i * 222)), new(252, 216)));
    });

    public static Picture Films { get; } = Screen("films", Color.Rgb(0x4A4772), static p =>
    {
        foreach (var (i, about) in new[] { "soccer ball", "basketball", "softball" }.Index())
        {
            var y = 222 - (i * 222);
            p.Fill(Craft.Box(0, y, 380, 200, 24), Color.Rgb(0xCDEBFA));
            p.Fill(Craft.Box(0, y - 70, 380, 60, 20), Color.Rgb(0x86C46A));
            // The first one is playing, so whoever is in it moves.
            if (i == 0)
                continue;
            p.Draw(Pictures.Get(about), Rect.Around(new(-90, y - 14), new(110)));
            p.Fill(Shape.Circle(new(90, y), 46), Color.White.WithAlpha(0.9f));
            p.Fill(Shape.Polygon(new(76, y - 24), new(76, y + 24), new(116, y)), Colors.Red);
        }
    });

    public static Picture Messages { get; } = Screen("messages", Color.Rgb(0xDDEBF7), static p =>
    {
        foreach (var (i, (friend, thing)) in new[] { (Cast.Bimo, "soccer ball"), (Cast.Vezez, "kite"), (Cast.Vezo, "playground slide") }.Index())
        {
            var y = 214 - (i * 214);
            p.Draw(friend.ToPicture(FacePart.Head, Mood.Glad, 150), Rect.Around(new(-126, y), new(140, 134)));
            p.Fill(Craft.Box(74, y, 220, 150, 46).Add(Shape.Soft(new(-10, y - 30), new(-58, y - 50), new(-20, y + 10))), Color.White);
            p.Draw(Pictures.Get(thing), Rect.Around(new(46, y), new(104)));
            p.Text("?", Rect.Around(new(140, y), new(60, 120)), new TextStyle { Size = 110, Color = Colors.Ink, Align = new(0.5f) });
        }
    });

    private static Picture Screen(string name, Color ground, Action<Painter> draw) => Picture.Draw($"screen with {name}", s_screen.X, s_screen.Y, p =>
    {
        var screen = Craft.Box(0, 0, s_screen.X, s_screen.Y, 30);
        p.Fill(screen, ground);
        p.Within(screen, draw);
    });
}
