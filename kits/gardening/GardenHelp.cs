namespace Tovana.Modules.Gardening;

/// <summary>Something that the child gives to a plant: a can pours, plant food falls, the sun shines, a pest eats. It is used up then.</summary>
public sealed class GardenHelp : LoosePiece
{
    private const float Size = 118, WorkSeconds = 0.75f, ComeSeconds = 0.25f;

    private static readonly ParticleSettings s_grains = Particles.Shower(46, 150) with { Looks = [Picture.Draw("grain", 64, 64, static p => p.Fill(Shape.Circle(30), Color.White))], Colors = [Color.Rgb(0x8A5A38), Color.Rgb(0xC9995F)], Size = (12, 20), Rate = 40 };

    private bool _isUsed;

    public HelpKind Kind { get; private set; }

    /// <summary>Whether a plant grows by it.</summary>
    public bool Grows => Kind != HelpKind.Pest;

    /// <summary>Whether it is still to be given away.</summary>
    public bool IsLeft => !_isUsed && Place is null;

    protected override bool IsTouchable => !_isUsed;

    /// <param name="look">Which one of its kind: there are three cans and two of all else.</param>
    public static GardenHelp Add(Node parent, HelpKind kind, int look, Vector2 at, int order)
    {
        var node = new Node(kind switch { HelpKind.Water => "watering can", HelpKind.PlantFood => "plant food", HelpKind.Sun => "sun", _ => look == 0 ? "caterpillar" : "snail" }, parent) { LocalPosition = new(at, 0) };
        var picture = PictureOf(kind, look);
        node.Picture(picture, default, Size * MathF.Min(1, picture.Size.Y / picture.Size.X * 1.15f), order);
        node.Area(new(130));
        return node.Add<GardenHelp>(help => help.Kind = kind);
    }

    public static Picture PictureOf(HelpKind kind, int look) => kind switch
    {
        HelpKind.Water => Things.WateringCan(new[] { Colors.Orange, Colors.Pink, Colors.Blue }[look]),
        HelpKind.PlantFood => Things.PlantFood(new[] { Colors.Yellow, Colors.Purple }[look]),
        HelpKind.Sun => Pictures.Get(look == 0 ? "sun" : "sun with face"),
        _ => Pictures.Get(look == 0 ? "bug" : "snail"),
    };

    /// <summary>Works at the plant, changes it, and is gone.</summary>
    public async Task Work(GrowingPlant plant, Func<Task> change)
    {
        _isUsed = true;
        var top = plant.Node.Position + new Vector3(0, plant.Top, 0);
        // A can pours from the left, since its spout looks to the right.
        Node.MoveTo(top + Kind switch { HelpKind.Water => new(-130, 120, 0), HelpKind.Pest => new(0, -plant.Top * 0.45f, 0), _ => new(0, 150, 0) }, ComeSeconds);
        await Pause(ComeSeconds);
        SoundLoader.PlaySfxFromKey(Kind switch { HelpKind.Water => GardenHelp_SoundKey.WaterPour, HelpKind.PlantFood => GardenHelp_SoundKey.Fertilizer, HelpKind.Sun => GardenHelp_SoundKey.Sun, _ => GardenHelp_SoundKey.Eat });
        var effect = Show(plant);
        await Pause(WorkSeconds);
        effect?.Stop();
        // There is room for the next one, while the plant still changes.
        Leave();
        Enabled = false;
        Node.ScaleTo(0, ComeSeconds).OnComplete(Node.Destroy);
        await change();
    }

    protected override float SecondsHome => 0.2f;

    private ParticleSystem? Show(GrowingPlant plant)
    {
        switch (Kind)
        {
            case HelpKind.Water:
                Node.TurnTo(new Vector3(0, 0, -32), 0.2f);
                return Play(Particles.Shower(60, 190) with { Rate = 34 }, new(100, -10));
            case HelpKind.PlantFood:
                Node.TurnTo(new Vector3(0, 0, -125), 0.3f);
                return Play(s_grains, new(26, -30));
            case HelpKind.Sun:
                Node.Pulse(1.3f, WorkSeconds);
                return Play(Particles.Sparkle, new(0, -130));
            default:
                Node.Pulse(new Vector2(1.15f, 0.85f), WorkSeconds / 4, times: 4);
                plant.Node.PunchScale(0.05f, WorkSeconds);
                return null;
        }
    }

    private ParticleSystem Play(ParticleSettings particles, Vector2 at)
    {
        // What falls goes straight down, however the thing is held.
        var effect = Node.Parent!.Effect(particles, at: Node.LocalPosition.AsVector2() + at, order: 90);
        effect.PlayOnce();
        return effect;
    }

    private Task Pause(float seconds) => Wait.Seconds(seconds, Lifetime.Token);
}
