namespace Tovana.Contents.Exp.E0863.Scripts;

/// <summary>All that the child can switch on: coloured lamps, walls of small lamps, fire and starlight. The loudspeakers beat with the music.</summary>
public sealed class LightShow : Component
{
    private const float ColorSeconds = 2, LampLight = 0.95f, FadeSeconds = 0.15f, FrameSeconds = 0.57f, FireAgainAfter = 2, Beat = 0.5f, Dusk = 0.42f, DuskSeconds = 1;
    private const int Behind = 3, Beams = 6, Before = 40;

    private IReadOnlyList<SpriteRenderer> _beams = [];
    private IReadOnlyList<Node> _speakers = [];

    /// <summary>What the walls show, one after the other.</summary>
    private IReadOnlyList<Node[]> _frames = [];

    private IReadOnlyList<ParticleSystem> _fires = [];
    private ParticleSystem _stars = null!;
    private SpriteRenderer _dark = null!;

    /// <param name="floor">How high the boards of the stage are.</param>
    public static LightShow Add(Node stage, float floor)
    {
        var node = new Node("light show", stage);
        return node.Add<LightShow>(own =>
        {
            own._dark = node.Picture(Things.Darkness(), default, order: Behind - 1);
            node.Picture(Things.Podium(), new(0, floor - 60), order: Behind);
            // Beside the dancer, who would hide a wall in the middle.
            Node[] walls = [.. new[] { -1, 1 }.Select(side =>
            {
                var wall = node.Picture(ShowPictures.Wall(null), new(side * 320, floor + 405), order: Behind + 1);
                wall.OnPostsFrom(floor + 20);
                return wall.Node;
            })];
            own._frames = [.. Enumerable.Range(0, ShowPictures.Frames).Select(frame => walls.Select(wall => wall.Picture(ShowPictures.Wall(frame), default, order: Behind + 2).Node).ToArray())];
            own._beams = [.. new[] { -460f, -160, 160, 460 }.Select(x => node.Picture(Things.LightBeam(Color.White), new(x, floor + Things.BeamFoot), order: Beams))];
            own._speakers = [.. new[] { -1, 1 }.Select(side => node.Picture(ShowPictures.Loudspeaker, new(side * 620, floor + 155), order: Behind + 4).Node)];
            own._fires = [.. new[] { -1, 1 }.Select(side =>
            {
                var at = new Vector2(side * 400, floor + 26);
                node.Picture(ShowPictures.FireJet, at, order: Before);
                return node.Effect(ShowPictures.Flames, order: Before - 1, at: at + new Vector2(0, 24));
            })];
            own._stars = node.Effect(ShowPictures.Starlight, order: Before, at: new(0, floor + 360));
        });
    }

    /// <summary>Does what a block says. It may still go on when the next one begins.</summary>
    public void Play(eBlockType type, CancellationToken run) => (type switch
    {
        eBlockType.LED => PlayWall(run),
        eBlockType.Fire => PlayFire(run),
        eBlockType.StarLight => PlayStars(),
        _ => Shine(ColorOf(type)),
    }).Forget();

    /// <summary>It gets dark, and the loudspeakers begin.</summary>
    public void Begin()
    {
        _dark.FadeTo(Dusk, DuskSeconds);
        foreach (var speaker in _speakers)
            speaker.ScaleTo(new Vector3(1.05f, 1.04f, 1), Beat / 2).From(Vector3.One).BackAndForth();
    }

    /// <summary>The lamps go out.</summary>
    public void End()
    {
        _dark.FadeTo(0, DuskSeconds);
        foreach (var speaker in _speakers)
        {
            Game.Tweens.Kill(speaker);
            speaker.LocalScale = Vector3.One;
        }
        foreach (var beam in _beams)
            beam.FadeTo(0, DuskSeconds);
    }

    public static Color ColorOf(eBlockType lamp) => lamp switch
    {
        eBlockType.Red_Lamp => Color.Rgb(0xFF4A5C),
        eBlockType.Blue_Lamp => Color.Rgb(0x4A90FF),
        eBlockType.Green_Lamp => Color.Rgb(0x49E07A),
        _ => Color.Rgb(0xFFE04A),
    };

    protected override void OnCreate()
    {
        _dark.Color = Color.White.WithAlpha(0);
        foreach (var beam in _beams)
            beam.Color = Color.White.WithAlpha(0);
        foreach (var picture in _frames.SelectMany(static frame => frame))
            picture.IsSwitchedOn = false;
    }

    /// <summary>The lamps keep their colour until another one comes.</summary>
    private Task Shine(Color color)
    {
        foreach (var beam in _beams)
        {
            if (beam.Color.A == 0)
                beam.Color = color.WithAlpha(0);
            beam.ColorTo(color.WithAlpha(LampLight), ColorSeconds);
        }
        return Task.CompletedTask;
    }

    private async Task PlayWall(CancellationToken run)
    {
        foreach (var frame in _frames)
        {
            Switch(frame, isOn: true);
            await Wait.Seconds(FrameSeconds, run);
            Switch(frame, isOn: false);
        }
    }

    private static void Switch(Node[] frame, bool isOn)
    {
        foreach (var picture in frame)
            picture.ExFadeActive(isOn, FadeSeconds);
    }

    private async Task PlayFire(CancellationToken run)
    {
        for (var i = 0; i < 2; i++)
        {
            SoundLoader.PlaySfxFromKey(E0863_SoundKey.e0863_fire);
            foreach (var fire in _fires)
                fire.PlayOnce();
            await Wait.Seconds(FireAgainAfter, run);
        }
    }

    private Task PlayStars()
    {
        _stars.PlayOnce();
        return Task.CompletedTask;
    }
}
