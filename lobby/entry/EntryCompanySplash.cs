namespace Tovana.Lobby.Entry.Script;

/// <summary>The app's sign on plain paper.</summary>
public sealed class EntryCompanySplash : Component
{
    private const float FadeSeconds = 0.5f, LogoSeconds = 1.5f, Width = 620, Height = 130, Radius = 132;

    /// <summary>Where the sign stands on the screen, and the name below it.</summary>
    private static readonly Vector2 s_signAt = new(0, 90), s_nameAt = new(0, -115);

    /// <summary>The smiling star by which a child finds the app.</summary>
    public static Picture Sign { get; } = Picture.Draw("sign", 2 * Radius, 2 * Radius, static p =>
    {
        p.Fill(Shape.Circle(Vector2.Zero, Radius), Paint.Linear(new(0, Radius), new(0, -Radius), Color.Rgb(0x8FD3F7), Color.Rgb(0x5AA6FF)));
        p.At(0, 6, static p => p.Fill(Shape.Soft([.. StarCorners(92, 52)]), Colors.Yellow));
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Circle(new(side * 22, 8), 8), Palette.Night);
        p.Stroke(Shape.Draw(static line => line.Move(-17, -12).Curve(0, -28, 17, -12)), Palette.Night, 7);
    });

    private static readonly Picture s_name = Picture.Draw("name", Width, Height, static p =>
        p.Text("Tovana", new(-Width / 2, -Height / 2, Width, Height), new() { Font = Fonts.Bold, Size = 104, Color = Palette.Violet }));

    private Image _backgroundImage = null!, _signImage = null!, _nameImage = null!;

    public static EntryCompanySplash Create(Component canvas)
    {
        var ground = canvas.Panel(Palette.Paper, name: "Splash").Fill();
        var sign = ground.Image(new Sprite(Sign), "Sign").Place(Corner.Middle, s_signAt);
        var name = ground.Image(new Sprite(s_name), "Name").Place(Corner.Middle, s_nameAt);
        return ground.Node.Add<EntryCompanySplash>(splash => (splash._backgroundImage, splash._signImage, splash._nameImage) = (ground, sign, name));
    }

    /// <summary>Draws what is seen of it before there is a scene, on a window that is so many pixels high.</summary>
    public static void Announce(Painter painter, float height) => painter.At(Matrix3x2.CreateScale(height / Screen.Height), static p =>
    {
        p.Fill(Shape.Box(Rect.Around(Vector2.Zero, new(10 * Screen.Height))), Palette.Paper);
        p.Draw(Sign, Rect.Around(s_signAt, new(2 * Radius)));
    });

    /// <summary>Ends when one has had the time to see it.</summary>
    public Task FadeInName()
    {
        _nameImage.Color = Color.White.WithAlpha(0);
        _nameImage.FadeTo(1, FadeSeconds);
        return Wait.Seconds(LogoSeconds, Lifetime.Token);
    }

    public async Task FadeOutAll()
    {
        _backgroundImage.FadeTo(0, FadeSeconds);
        _signImage.FadeTo(0, FadeSeconds);
        await _nameImage.FadeTo(0, FadeSeconds).Finished(Lifetime.Token);
        _backgroundImage.IsTarget = _signImage.IsTarget = _nameImage.IsTarget = false;
    }

    private static IEnumerable<Vector2> StarCorners(float outer, float inner)
    {
        for (var i = 0; i < 10; i++)
        {
            var (sine, cosine) = MathF.SinCos((MathF.PI / 2) + (MathF.PI * i / 5));
            yield return new Vector2(cosine, sine) * (i % 2 == 0 ? outer * 1.35f : inner * 0.9f);
        }
    }
}
