namespace Tovana.Lobby.Entry.Script;

/// <summary>The app's sign on plain paper.</summary>
public sealed class EntryCompanySplash : Component
{
    private const float FadeSeconds = 0.5f, LogoSeconds = 1.5f, Width = 620, Height = 420, Radius = 132;

    /// <summary>The smiling star by which a child finds the app.</summary>
    public static Picture Sign { get; } = Picture.Draw("sign", 2 * Radius, 2 * Radius, static p =>
    {
        p.Fill(Shape.Circle(Vector2.Zero, Radius), Paint.Linear(new(0, Radius), new(0, -Radius), Color.Rgb(0x8FD3F7), Color.Rgb(0x5AA6FF)));
        p.At(0, 6, static p => p.Fill(Shape.Soft([.. StarCorners(92, 52)]), Colors.Yellow));
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Circle(new(side * 22, 8), 8), Palette.Night);
        p.Stroke(Shape.Draw(static line => line.Move(-17, -12).Curve(0, -28, 17, -12)), Palette.Night, 7);
    });

    private static readonly Picture s_logo = Picture.Draw("logo", Width, Height, static p =>
    {
        p.Draw(Sign, new(-Radius, 60 - Radius, 2 * Radius, 2 * Radius));
        p.Text("Tovana", new(-Width / 2, -Height / 2, Width, 130), new() { Font = Fonts.Bold, Size = 104, Color = Palette.Violet });
    });

    private Image _backgroundImage = null!, _logoImage = null!;

    public static EntryCompanySplash Create(Component canvas)
    {
        var ground = canvas.Panel(Palette.Paper, name: "Splash").Fill();
        var logo = ground.Image(new Sprite(s_logo), "Logo").Place(Corner.Middle, new(0, 30));
        return ground.Node.Add<EntryCompanySplash>(splash => (splash._backgroundImage, splash._logoImage) = (ground, logo));
    }

    /// <summary>Ends when one has had the time to see it.</summary>
    public Task FadeInLogo()
    {
        _logoImage.Color = Color.White.WithAlpha(0);
        _logoImage.FadeTo(1, FadeSeconds);
        return Wait.Seconds(LogoSeconds, Lifetime.Token);
    }

    public async Task FadeOutAll()
    {
        _backgroundImage.FadeTo(0, FadeSeconds);
        await _logoImage.FadeTo(0, FadeSeconds).Finished(Lifetime.Token);
        _backgroundImage.IsTarget = _logoImage.IsTarget = false;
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
