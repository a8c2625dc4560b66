/*
 * Builds three rounds from a table, each with a cook behind a tabletop, a speech bubble with the
 * wanted total, a dish and two grills. Grill makes a MO414Grill with its slices, and Toast makes a
 * single numbered slice with steam and a white rim. The nodes are handed to MO414Stage through its
 * fields. Ham always lies on the left grill and cheese on the right.
 */
namespace Tovana.Contents.Math.MO414;

/// <summary>Rudov grills toast at three places; two slices shall always make five.</summary>
public sealed class MO414Scene : Lecture
{
    private const float GrillX = 385, GrillY = -290, CookHeight = 520;

    /// <summary>
    /// Every left number needs its partner to five on the right, or slices would be left over: in
    /// the last round 4 goes with 1, 2 with 3 and 1 with 4. No side may have more than three, as
    /// MO414Grill knows places for up to three slices only.
    /// </summary>
    private static readonly (Backdrop Where, Color Cloth, int[] Lefts, int[] Rights)[] s_rounds =
    [
        (Backdrops.Cafe, Colors.Red, [2], [3]),
        (Backdrops.Park.In(Season.Autumn), Colors.Green, [1, 3], [2, 4]),
        (Backdrops.Beach.At(Daytime.Evening), Colors.Blue, [4, 2, 1], [3, 1, 4]),
    ];

    /// <summary>A little, so that one sees the number.</summary>
    private static readonly ParticleSettings s_steam = Particles.Smoke with { Size = (60, 120), Rate = 6, Area = new(150, 0), Colors = [Color.Rgb(0xFFFFFF, 0.55f)] };

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD79A));
        foreach (var (index, round) in s_rounds.Index())
            scene.Stage<MO414Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                // The index counts from 0, so the first two rounds share a task and the third has
                // its own.
                stage.task = index < 2 ? MO414_SoundKey.kr_mo414_na_02 : MO414_SoundKey.Again;
                // Order 2 puts the cook behind the tabletop at 5, which hides his lower part.
                stage.character = stage.Node.Figure(Cast.Rudov, new(0, -90), height: CookHeight, order: 2);
                stage.Node.AddTabletop(round.Cloth.Lighter(0.3f), order: 5, edge: 20, ShapePattern.Stripes);
                stage.number = new("number", stage.Node) { LocalPosition = new(330, 290, 0) };
                stage.number.Picture(Things.SpeechBubble(280, 230), default, 250, order: 6);
                stage.number.Words($"{MO414Stage.Total}", new(0, 4), 160, Colors.Ink, order: 7);
                stage.grillLeft = Grill(stage.Node, "left grill", -GrillX, round.Lefts, isHam: true);
                stage.grillRight = Grill(stage.Node, "right grill", GrillX, round.Rights, isHam: false);
                stage.dish = new("dish", stage.Node) { LocalPosition = new(0, 5, 0) };
                // Order 19 lies above the grills at 10 and just below the slices, whose layers run
                // from 20 to 23, so a slice brought here is seen on the dish.
                stage.dish.Picture(Things.Plate(400), default, 180, order: 19);
            });
    }

    private static MO414Grill Grill(Node stage, string name, float x, int[] numbers, bool isHam)
    {
        var node = new Node(name, stage) { LocalPosition = new(x, GrillY, 0) };
        node.Picture(MO414_Pictures.Grill, new(0, 30), order: 10);
        return node.Add<MO414Grill>(grill =>
        {
            // Shuffled anew for each grill, so that the place of a slice does not tell its
            // partner. Slices and sign are set in this callback because the grill's OnCreate uses
            // them to lay out its places.
            grill.toasts = [.. Game.Current.Random.Shuffle(numbers).Select(number => Toast(node, number, isHam))];
            grill.nothing = node.Picture(Pictures.Get("sparkles"), new(0, 30), 200, order: 12).Node;
        });
    }

    private static MO414Toast Toast(Node grill, int number, bool isHam)
    {
        var picture = MO414_Pictures.Toast(isHam);
        // Each slice hangs in a node of its own on the grill, so that its place can be moved and
        // scaled apart from the slice itself.
        var node = new Node($"{(isHam ? "ham" : "cheese")} toast {number}", new Node("place", grill));
        node.Picture(picture, default, order: 21);
        node.Area(picture.Size);
        node.NumberSign(number, new(0, -12), 124, order: 23);
        return node.Add<MO414Toast>(toast =>
        {
            // The rim is the outline of the same picture, 16 wide, at order 20. The slice at 21
            // covers its inner part, and only the edge shows.
            var edge = picture.Outline(Color.White, 16);
            toast.value = number;
            // The steam rises between the slice (21) and its number (23), so the number stays
            // readable.
            toast.smoke = node.Effect(s_steam, at: new(0, 90), order: 22);
            toast.stroke = node.Picture(edge, default, order: 20);
        });
    }
}
