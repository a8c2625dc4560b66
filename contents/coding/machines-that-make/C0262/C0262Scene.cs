/*
 * Builds the five stages of the cake game, one for each entry of s_rounds. Build sets the
 * backdrop, the sounds and the customer, turns the round's letters into cake kinds and passes them
 * to Fill. Fill has the belt laid with Cake as the maker of each item, and derives the answer and
 * the number of slots from the same kinds, so that step i fits cake i. Each cake gets a
 * C0262CakeObject, which C0262PlayStage drives during play.
 */
namespace Tovana.Contents.Coding.C0262;

/// <summary>A bakery in which customers wait for cakes: pink ones with strawberries, and brown ones with chocolate.</summary>
public sealed class C0262Scene : CodingScene
{
    private const float CakeWidth = 345, BakerFromCake = 100;
    private const int BehindBelt = 10, OnBelt = 30;

    private static readonly Color s_pink = Color.Rgb(0xF79AB5), s_brown = Color.Rgb(0x9A6246);

    /// <summary>
    /// Needs an entry for each kind: the slots, the baker's hand and the decorations of the cakes
    /// all take their pictures from here.
    /// </summary>
    private static readonly Dictionary<ECakeKind, Picture> s_toppings = new()
    {
        [ECakeKind.Strawberry] = Pictures.Get("strawberry"),
        [ECakeKind.Choco] = Pictures.Get("chocolate-bar"),
    };

    /// <summary>The cakes of each stage. Which letter is which kind changes from play to play.</summary>
    private static readonly Round[] s_rounds =
    [
        new("ab", Cast.Dozo, C0262_SoundKey.NarStage1Start, C0262_SoundKey.NarPawnStageClear1St),
        new("aab", Guests.Get("grandmother"), C0262_SoundKey.NarStage2Start, C0262_SoundKey.NarPawnStageClear2Nd),
        new("bab", Cast.Rudov, C0262_SoundKey.NarStage3Start, C0262_SoundKey.NarPawnStageClear3Rd),
        new("abba", Guests.Get("boy"), C0262_SoundKey.NarStage4Start, C0262_SoundKey.NarPawnStageClear4Th),
        new("baaba", Cast.Vezez, C0262_SoundKey.NarStage5Start, C0262_SoundKey.NarLectureClear1St),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD9DF));
        foreach (var round in s_rounds)
            scene.Stage<C0262PlayStage>(stage =>
            {
                Backdrops.Cafe.AddTo(stage.Node);
                stage.Node.Picture(s_sign, new(40, 300), s_sign.Size.Y);
                (stage.task, stage.clear, stage.help) = (round.Task, round.Clear, C0262_SoundKey.Answer);
                // Only the first round gets the introduction, the hand and the answer in its
                // slots. Records compare by value, so a later round with the very same contents
                // would count as the first too.
                if (round == s_rounds[0])
                    (stage.opening, stage.showsHand, stage.showsAnswerInSlots) = (C0262_SoundKey.NarLectureIntroduce, true, true);
                // As the first task names them.
                var first = round == s_rounds[0] ? ECakeKind.Strawberry : Game.Current.Random.Pick(Enum.GetValues<ECakeKind>());
                // Each 'a' becomes the first kind and any other letter the other one. With Choco
                // (1) first, "aab" gives Choco, Choco and 1 - 1 = Strawberry. This works only
                // while ECakeKind has just the values 0 and 1.
                Fill(stage, [.. round.Cakes.Select(letter => letter == 'a' ? first : 1 - first)]);
                stage.watcher = stage.Node.Figure(round.Customer, new(640, BeltPieces.Ground), height: 330, order: BehindBelt, looksLeft: true);
                stage.successParticle = stage.Node.Effect(Particles.Stars);
            });
    }

    private static void Fill(C0262PlayStage stage, ECakeKind[] kinds)
    {
        // The belt comes first, because the baker's place depends on the x and the size that it
        // returns. At size 1 the baker stands 100 + 172.5 = 272.5 to the left of that x.
        var (first, size) = stage.AddBelt(kinds, CakeWidth, Colors.Pink, Cake);
        stage.pawn = stage.Node.Figure(Guests.Get("baker"), new(first - BakerFromCake - (CakeWidth / 2 * size), BeltPieces.Ground), 1.35f, order: BehindBelt);
        stage.toppings = s_toppings;
        stage.answer = [.. kinds.Select(static kind => (ScriptStep)kind)];
        stage.AddSlots(kinds.Length, new(ECakeKind.Strawberry, s_toppings[ECakeKind.Strawberry], Colors.Red), new(ECakeKind.Choco, s_toppings[ECakeKind.Choco], Colors.Brown));
        stage.AddHint();
    }

    /// <summary>
    /// Builds upwards from the node's origin, the foot of the stand: the layer of 280 lies on the
    /// stand, and the one of 226 on top of it.
    /// </summary>
    private static void Cake(Node node, ECakeKind kind)
    {
        node.Picture(Cakes.Stand, new(0, Cakes.StandHeight / 2), Cakes.StandHeight, OnBelt);
        var cream = kind == ECakeKind.Strawberry ? s_pink : s_brown;
        foreach (var (layer, width) in new[] { 280f, 226 }.Index())
            node.Picture(Cakes.Layer(width, cream.Lighter(0.35f), cream), new(0, Cakes.StandHeight + ((layer + 0.5f) * Cakes.LayerHeight)), Cakes.LayerHeight, OnBelt + 1);
        // Each cake carries a decoration of every kind, since a wrong one must be shown as well.
        // Kind and decorations are set together because the cake's OnCreate looks up the place of
        // its own decoration.
        node.Add<C0262CakeObject>(cake => (cake.kind, cake.decorations) = (kind, s_toppings.ToDictionary(static one => one.Key, one =>
        {
            var decoration = Decoration(one.Value);
            // The decoration is centred half its height above the upper layer, less 10, so that
            // the cream sinks a little into the cake.
            return node.Picture(decoration, new(0, Cakes.StandHeight + (2 * Cakes.LayerHeight) + (decoration.Size.Y / 2) - 10), decoration.Size.Y, OnBelt + 2).Node;
        })));
    }

    private static readonly Picture s_sign = Picture.Draw("sign of the bakery", 420, 250, static p =>
    {
        // The straps are drawn before the board, which then covers their lower ends.
        foreach (var x in new[] { -130, 130 })
            p.Fill(Craft.Box(x, 60, 8, 130), Colors.Wood.Darker(0.2f));
        var board = Shape.Ellipse(new(-200, -115, 400, 200));
        p.Lift(board);
        p.Solid(board, Color.Rgb(0xF2749A), 12);
        p.Fill(Shape.Ellipse(new(-182, -98, 364, 170)), Color.Rgb(0xFFF4E6));
        foreach (var (picture, x, size) in new[] { ("cupcake", -100f, 92f), ("birthday-cake", 0, 136), ("shortcake", 100, 92) })
            p.Draw(Pictures.Get(picture), Rect.Around(new(x, -14), new(size)));
    });

    /// <summary>Whipped cream with a topping on each heap.</summary>
    private static Picture Decoration(Picture topping) => Picture.Draw($"cream with {topping}", 210, 92, p =>
    {
        // Heaps 70 wide stand 66 apart, so they overlap by 4 and look like one row. They reach
        // from -101 to 101, within the width of 210.
        for (var i = -1; i <= 1; i++)
        {
            p.Solid(Craft.Box(i * 66, -30, 70, 30, 15), Color.Rgb(0xFFF9EE), 6);
            p.Solid(Craft.Box(i * 66, -14, 46, 24, 12), Color.Rgb(0xFFF9EE), 5);
            p.Draw(topping, Rect.Around(new(i * 66, 14), new(Cakes.ToppingHeight)));
        }
    });

    private sealed record Round(string Cakes, SkeletonData Customer, string Task, string Clear);
}
