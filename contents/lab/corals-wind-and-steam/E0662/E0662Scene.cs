/*
 * Sets up the mission from the storm to the goodbye: a film, the gathering, the growing, two
 * plantings and the last talk. Build gives each stage a function that fills in its fields, and
 * Gather and Plant do so for the games. The stages then work with what they were given. Places,
 * remarks and the order of the corals are shuffled here, so the plays differ.
 */
namespace Tovana.Contents.Exp.E0662;

/// <summary>A storm has broken the corals of a little fish. The child gathers them, and plants them when they have grown again.</summary>
public sealed class E0662Scene : MissionScene
{
    private const float PieceSize = 150, InBasket = 104, BasketHeight = 300, BimoX = 560;
    /// <summary>
    /// The layers of the games: figures at the back, then basket and rocks, then the loose pieces.
    /// E0662Stage4 puts its new corals at 40, in front of all these.
    /// </summary>
    private const int BehindAll = 10, OnGround = 20, InFront = 30;

    /// <summary>Where the broken corals lie, and how they lean.</summary>
    private static readonly (Vector2 At, float Lean)[] s_broken = [(new(-560, -330), 68), (new(-390, -425), -54), (new(-210, -320), 38), (new(-40, -430), -76), (new(110, -315), 58)];

    private static readonly string[] s_remarks = [E0662_SoundKey.Narration2, E0662_SoundKey.Narration3, E0662_SoundKey.Narration14];

    /// <summary>The rocks of both reefs, from their feet.</summary>
    private static readonly Vector2[] s_shallow = [new(-530, -400), new(-230, -452), new(80, -396)], s_deep = [new(-560, -446), new(-270, -392), new(50, -450)];

    /// <summary>
    /// Made at the first reading and then kept, so later readings get the same list.
    /// </summary>
    protected override IReadOnlyList<Func<Storyboard>> Films => field ??= [BrokenReef.StormIsOver, BrokenReef.CoralsGrow, BrokenReef.ColoursAreBack];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x6CC7E6), steps: 4);
        scene.Stage<FilmStage>(static stage =>
        {
            Reef.Place.AddTo(stage.Node);
            (stage.films, stage.music) = ([BrokenReef.StormIsOver], E0662_SoundKey.BGM007);
        });
        scene.Stage<E0662Stage2>(Gather);
        scene.Stage<E0662Stage3>(static stage =>
        {
            Reef.Place.AddTo(stage.Node);
            // Lies over the rack in CoralsGrow, which also has its middle at x = -60 and is 860
            // wide. If the rack moves, this has to move with it. E0662Stage3 lights it two seconds
            // after its start.
            stage.light = stage.Node.OverFilm().Effect(Particles.Sparkle with { Area = new(860, 260), Rate = 30 }, at: new(-60, -40));
        });
        scene.Stage<E0662Stage4>(static stage =>
        {
            stage.records = 0;
            stage.Node.Add<NextMark>();
            Plant(stage, Reef.Place, s_shallow, [0, 1, 2], ["blue fish", "pink fish", "fish"]);
            (stage.task, stage.clear, stage.isNew) = (E0662_SoundKey.Narration4, E0662_SoundKey.Narration10, true);
            // Given to this planting alone. With it, E0662Stage4 sends up bubbles and leaves the
            // music on for the next reef; where it is null, the stage stops the music.
            stage.change = stage.Node.Effect(Particles.Bubbles with { Area = new(Backdrop.Width, 0), Loops = true, Rate = 40, Speed = (700, 1100) }, at: new(0, -600), order: 70);
        });
        scene.Stage<E0662Stage4>(static stage =>
        {
            // Kinds 3 to 5, so that no coral of the first reef comes again. isNew stays false,
            // since the child has been shown how to plant.
            Plant(stage, Reef.Place.At(Daytime.Evening), s_deep, [3, 4, 5], ["purple fish", "turtle", "green fish"]);
            (stage.task, stage.clear) = (E0662_SoundKey.Narration4_2, E0662_SoundKey.Narration11);
        });
        scene.Stage<E0662Stage5>(static stage =>
        {
            Reef.Place.AddTo(stage.Node);
            stage.lastTalk = FennikLastTalk.Add(stage.Node, Cast.Bimo, Color.Rgb(0x9EE0F0));
            stage.lastTalk.breath = 0.5f;
        });
    }

    private static void Gather(E0662Stage2 stage)
    {
        Reef.Place.AddTo(stage.Node);
        stage.Node.Add<NextMark>();
        stage.Node.Figure(Reef.LittleFish, new(-250, 40), 1.1f, order: BehindAll);
        stage.hero = stage.Node.Figure(Cast.Bimo, new(BimoX, -360), 1.25f, order: BehindAll).Dive();
        var basket = SortBox.Add(stage.Node, Vessels.Basket(), new(350, -330), BasketHeight, (PieceSize, InBasket), order: OnGround);
        // The same ones as in the films. They lie elsewhere in every play.
        var pieces = Game.Current.Random.Shuffle(s_broken).Select((place, kind) =>
        {
            // The places are shuffled and not the kinds, so each of the kinds 0 to 4 lies there
            // once, wherever it has fallen.
            var piece = stage.Node.Picture(Corals.Pale(kind), place.At, PieceSize, order: InFront).Node;
            piece.LocalAngles = new(0, 0, place.Lean);
            return piece;
        }).ToArray();
        stage.AddPlace(basket, "", pieces);
        var remarks = Game.Current.Random.Shuffle(s_remarks);
        // There are five pieces and three remarks, so the index runs 0, 1, 2, 0, 1. Each piece has
        // a remark, and two remarks are heard twice.
        foreach (var (i, piece) in pieces.Index())
            stage.remarks[piece] = remarks[i % remarks.Length];
        (stage.question, stage.smile) = (E0662_SoundKey.Narration1, E0662_SoundKey.Narration13);
    }

    /// <summary>
    /// E0662Stage4 takes one turn for each coral and uses the number of the turn to pick the fish
    /// and one of its three words. So there may be at most three corals, with no fewer fish than
    /// corals. There must be a free rock for each as well, because a turn only ends when its coral
    /// is planted.
    /// </summary>
    private static void Plant(E0662Stage4 stage, Backdrop place, Vector2[] rocks, int[] corals, string[] fish)
    {
        place.AddTo(stage.Node);
        stage.bimo = stage.Node.Figure(Cast.Bimo, new(BimoX, -350), 1.25f, order: BehindAll).Dive();
        stage.corals = Game.Current.Random.Shuffle(corals);
        // The foot of each new coral, between the rocks, which end at x = 80, and Bimo at 560.
        stage.start = new(345, -440);
        stage.areas = [.. rocks.Select(at => CoralRock.Add(stage.Node, at, OnGround))];
        // They wait far to the left, at heights 100, 190 and 280, until the stage calls them to a
        // planted coral. They are not shuffled, so the first named comes first, whatever coral is
        // planted.
        stage.fish = [.. fish.Select((name, i) => stage.Node.Figure(Animals.Get(name), new(-1300, 100 + (i * 90)), height: 110, order: BehindAll))];
        stage.clearEffect = stage.Node.Effect(Particles.Clear);
        stage.bubbles = stage.Node.Effect(Particles.Bubbles);
    }
}
