namespace Tovana.Contents.Math.MN443;

/// <summary>Four animals who want six, eight, nine and seven spots.</summary>
public sealed class MN443Scene : Lecture
{
    private static readonly (SpottedAnimal Animal, Backdrop Where, uint Color, string Voice)[] s_animals =
    [
        (SpottedAnimal.Dog, Backdrops.Park, 0xE8503A, MN443_SoundKey.dog),
        (SpottedAnimal.Turtle, Backdrops.Garden.At(Daytime.Evening), 0x3C8458, MN443_SoundKey.turtle),
        (SpottedAnimal.Cow, Backdrops.FarmYard, 0x8E6BE0, MN443_SoundKey.cow),
        (SpottedAnimal.Ladybug, Backdrops.Meadow.In(Season.Spring), 0xE0863C, MN443_SoundKey.bugwings),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF2D9B8));
        foreach (var (animal, where, color, voice) in s_animals)
            scene.Stage<MN443_Stage>(stage =>
            {
                where.AddTo(stage.Node);
                stage.voice = voice;
                stage.ground = new Node("ground", stage.Node);
                stage.ground.Area(new(Backdrop.Width, Backdrop.Height));
                stage.animal = new Node("animal", stage.Node) { LocalPosition = new(-110, -460, 0) };
                stage.animal.Picture(animal.Body, new(0, 310), order: 10);
                stage.animal.Area(new(860, 560), new(30, 290));
                stage.spots = [.. animal.Spots.Select(at => stage.animal.Picture(Spot(animal.Spot), at, animal.SpotSize, order: 11).Node)];
                var card = Things.Card("", Color.White, 210, 330);
                var board = stage.Node.Picture(card, new(600, 60), order: 20).OnPosts().Node;
                board.Area(card.Size);
                stage.board = board;
                stage.targetNumber = board.Words($"{animal.Spots.Length}", new(0, 66), 180, Color.Rgb(color), order: 21).Node;
                stage.count = board.Words("0", new(0, -92), 96, Color.Rgb(0xA39CB5), order: 21);
                stage.clear = stage.Node.Effect(Particles.Sparkle, at: new(-110, -180));
            });
    }

    private static Picture Spot(Color color) => Picture.Draw($"spot {color}", 100, 100, p => p.Fill(Shape.Ellipse(Rect.Around(default, new(96, 84))), color));
}
