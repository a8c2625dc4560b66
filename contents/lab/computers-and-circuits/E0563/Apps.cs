namespace Tovana.Contents.Exp.E0563;

/// <summary>How each app looks, and what it sounds like.</summary>
internal static class Apps
{
    private const float Size = 200;

    /// <summary>The key of what is heard when it is touched.</summary>
    public static string SoundOf(IconType app) => app switch
    {
        IconType.Message => E0563_SoundKey.e0563_messenger_5,
        IconType.Movie => E0563_SoundKey.e0563_slate_2_1,
        IconType.Music => E0563_SoundKey.e0563_rhythm_2,
        IconType.Camera => E0563_SoundKey.c0363_08_shutter,
        _ => E0563_SoundKey.c0262_01_waterpop,
    };

    /// <summary>What flies out of it when it is touched.</summary>
    public static ParticleSettings EffectOf(IconType app) => app == IconType.Music ? Particles.Notes : Particles.Stars with { Looks = [Motif(app)], Colors = [Color.White] };

    /// <summary>Shines around the app that tells something.</summary>
    public static Picture Edge { get; } = Picture.Draw("edge of an app", Size + 40, Size + 40, static p => p.Fill(Craft.Box(0, 0, Size + 24, Size + 24, 58), Color.White));

    /// <summary>A little picture on a coloured tile.</summary>
    public static Picture IconOf(IconType app) => Picture.Draw($"app {app}", Size, Size, p =>
    {
        var color = app switch
        {
            IconType.Bimo => Colors.Yellow,
            IconType.Message => Colors.Green,
            IconType.Movie => Colors.Red,
            IconType.Music => Colors.Purple,
            _ => Colors.Blue,
        };
        p.Solid(Craft.Box(0, 0, Size - 8, Size - 8, 46), color, 10);
        p.Fill(Craft.Box(0, 6, Size - 38, Size - 44, 34), color.Lighter(0.55f));
        var motif = Motif(app);
        p.Draw(motif, Rect.Around(new(0, 6), motif.Size * (130 / MathF.Max(motif.Size.X, motif.Size.Y))));
    });

    private static Picture Motif(IconType app) => app switch
    {
        IconType.Bimo => Cast.Bimo.ToPicture(FacePart.Head, Mood.Glad, 150),
        IconType.Message => Pictures.Get("speech-balloon"),
        IconType.Movie => Pictures.Get("clapper-board"),
        IconType.Music => Pictures.Get("musical-notes"),
        _ => Pictures.Get("camera"),
    };
}
