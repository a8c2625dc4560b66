namespace Tovana.Contents.Math.MN443;

/// <summary>Four animals who want six, eight, nine and seven spots.</summary>
public sealed class MN443Scene : Lecture
{
    private const float Ground = -450, Height = 600;

    private static readonly (string Animal, int Spots, Backdrop Where, uint Color, string Voice, float CallsAfter, Gait Gait)[] s_animals =
    [
        ("dog", 6, Backdrops.Park, 0xE8503A, MN443_SoundKey.dog, 0, Gait.Walk),
        ("turtle", 8, Backdrops.Beach.At(Daytime.Evening), 0x3C8458, MN443_SoundKey.turtle, 4.2f, Gait.Walk),
        ("cow", 9, Backdrops.FarmYard, 0x8E6BE0, MN443_SoundKey.cow, 3, Gait.Walk),
        ("ladybug", 7, Backdrops.Meadow.In(Season.Spring), 0xE0863C, MN443_SoundKey.bugwings, 0.5f, Gait.Fly),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF2D9B8));
        foreach (var (animal, spots, where, color, voice, callsAfter, gait) in s_animals)
            scene.Stage<MN443_Stage>(stage =>
            {
                where.AddTo(stage.Node);
                (stage.voice, stage.callsAfter, stage.gait, stage.spots) = (voice, callsAfter, gait, spots);
                stage.ground = new Node("ground", stage.Node);
                stage.ground.Area(new(Backdrop.Width, Backdrop.Height));
                stage.animal = stage.Node.Figure(Animals.Spotted(animal), new(-130, Ground), height: Height, order: 10);
                var card = Things.Card("", Color.White, 210, 330);
                var board = stage.Node.Picture(card, new(600, 60), order: 20).OnPosts().Node;
                board.Area(card.Size);
                stage.board = board;
                stage.targetNumber = board.Words($"{spots}", new(0, 66), 180, Color.Rgb(color), order: 21).Node;
                stage.count = board.Words("0", new(0, -92), 96, Color.Rgb(0xA39CB5), order: 21);
                stage.count.Node.Area(new(card.Size.X, 140));
                stage.clear = stage.Node.Effect(Particles.Sparkle, at: new(-110, -180));
            });
    }
}
