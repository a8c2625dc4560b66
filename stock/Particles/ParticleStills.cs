namespace Tovana.Stock;

/// <summary>Shows particles at several moments beside each other.</summary>
internal static class ParticleStills
{
    private const float Width = 480;
    private const float Height = 420;

    private static readonly Color s_wall = Color.Rgb(0xFFF1DC);
    private static readonly Color s_sky = Color.Rgb(0x8FCBF5);

    private static readonly Row[] s_rows =
    [
        new(nameof(Particles.Burst), Particles.Burst, s_wall, 0.8f, 0, [0.05f, 0.12f, 0.25f, 0.45f, 0.7f]),
        new(nameof(Particles.Clear), Particles.Clear, s_wall, 0.34f, 0, [0.05f, 0.15f, 0.3f, 0.6f, 1]),
        new(nameof(Particles.Twinkle), Particles.Twinkle, s_sky, 0.8f, 0, [0.1f, 0.25f, 0.45f, 0.7f, 1]),
        new(nameof(Particles.Puff), Particles.Puff, s_sky, 0.8f, 0, [0.05f, 0.12f, 0.25f, 0.45f, 0.7f]),
        new(nameof(Particles.Pop), Particles.Pop, s_sky, 0.8f, 0, [0.04f, 0.1f, 0.18f, 0.3f, 0.45f]),
        new(nameof(Particles.Confetti), Particles.Confetti, s_wall, 0.34f, -100, [0.1f, 0.3f, 0.7f, 1.5f, 2.5f]),
        new(nameof(Particles.Stars), Particles.Stars, s_wall, 0.5f, -110, [0.2f, 0.4f, 0.7f, 1, 1.4f]),
        new(nameof(Particles.Splash), Particles.Splash, s_wall, 0.8f, -120, [0.08f, 0.2f, 0.35f, 0.55f, 0.8f]),
        new(nameof(Particles.Hearts), Particles.Hearts, s_wall, 0.7f, -130, [0.3f, 0.6f, 1, 1.5f, 2]),
        new(nameof(Particles.Firework), Particles.Firework, s_sky, 0.45f, 0, [0.12f, 0.35f, 0.7f, 1.1f, 1.5f]),
        new(nameof(Particles.Bubbles), Particles.Bubbles, s_sky, 0.6f, -170, [0.5f, 1, 2, 4, 8]),
        new(nameof(Particles.Smoke), Particles.Smoke, s_sky, 0.7f, -150, [0.3f, 0.7f, 1.3f, 3, 6]),
        new(nameof(Particles.Notes), Particles.Notes, s_wall, 0.8f, -150, [0.4f, 0.8f, 1.5f, 3, 6]),
        new(nameof(Particles.Sparkle), Particles.Sparkle, s_sky, 1, 0, [0.2f, 0.5f, 1, 1.7f, 3]),
        new(nameof(Particles.Snow), Particles.Snow, s_sky, 0.2f, 200, [1, 3, 6, 9, 15]),
        new(nameof(Particles.Rain), Particles.Rain, s_sky, 0.2f, 200, [1, 1.5f, 2, 3, 6]),
        new(nameof(Particles.Shower), Particles.Shower(400, 500), s_sky, 0.6f, 180, [0.1f, 0.3f, 0.6f, 1, 3]),
        new(nameof(Particles.Leaves), Particles.Leaves, s_sky, 0.2f, 200, [1, 3, 6, 9, 15]),
    ];

    /// <summary>One row for each kind that was asked for, or for all.</summary>
    public static Picture Draw(string[] names)
    {
        var rows = s_rows.Where(row => names.Length == 0 || names.Contains(row.Name, StringComparer.OrdinalIgnoreCase)).ToArray();
        var size = new Vector2(Width * 5, Height * rows.Length);
        using var game = new Game();
        using var here = game.Enter();
        game.Screen.FixAspect(size.X / size.Y);
        new Node("camera").Add<Camera>(camera => (camera.Size, camera.Background) = (size.Y / 2, Color.White));
        for (var i = 0; i < rows.Length; i++)
            rows[i].Show(((size.Y - Height) / 2) - (i * Height));
        game.Step();
        return Sheets.Photograph(game, "particles", (int)size.Y);
    }

    /// <param name="Scale">How large it is shown.</param>
    /// <param name="Lift">How far above the middle it plays.</param>
    private sealed record Row(string Name, ParticleSettings Settings, Color Background, float Scale, float Lift, float[] Moments)
    {
        public void Show(float y)
        {
            var wall = new Sprite(Picture.Draw("wall", Width - 8, Height - 8, painter =>
                painter.Fill(Shape.Box(Rect.Around(Vector2.Zero, new Vector2(Width - 8, Height - 8)), 20), Background)));
            for (var i = 0; i < Moments.Length; i++)
            {
                var x = (i - 2) * Width;
                new Node("wall") { Position = new Vector3(x, y, 0) }.Add<SpriteRenderer>(renderer => renderer.Sprite = wall);
                var system = Settings.PlayAt(new Vector3(x, y + Lift, 0));
                system.Node.LocalScale = new Vector3(Scale);
                system.Simulate(Moments[i]);
            }
        }
    }
}
