/*
 * Tries extension methods on places, colours, numbers, lists, names and a figure. Pieces pairs a
 * title with the method that lays out its table, and takes in the entries of Pictured at the end.
 * Such a method puts its things on the stage, then adds buttons or sliders whose handlers call the
 * extensions and show the outcome on the things or as text. Handlers keep hold of the things
 * through captured local variables, so the tables share no changing state.
 */
using System.Globalization;
using Tovana.Common.Extensions.Selk;

namespace Tovana.SchoolDebug.Kits;

public sealed partial class TT484Scene : KitScene
{
    private const float Apart = 330;

    private static readonly Vector2 s_middle = new(200, 0);

    /// <summary>What becomes of a place.</summary>
    private static readonly (string Name, Func<Vector3, Vector3> Change)[] s_places =
    [
        ("the other side", static place => place.ExReverseX()),
        ("below the middle", static place => place.ExNegativeY()),
        ("twice as far aside", static place => place.ExMultiplyX(2)),
        ("twice as high", static place => place.ExMultiplyY(2)),
        ("half as high", static place => place.ExDivideY(2)),
        ("up the diagonal", static place => place.ExNewXY(200)),
        ("to (-200, 100)", static place => place.ExNewXY(-200, 100)),
        ("to the middle", static place => place.ExNewXY(Vector2.Zero)),
        ("50 farther", static place => place.ExAddZ(50)),
        ("50 before all", static place => place.ExNewZ(-50)),
        ("behind all", static place => place.ExAbsZ()),
    ];

    public override string Title => "Short forms: for places, colours, numbers, lists, names, figures and pictures";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("Vector3Extension", ShowPlaces),
        ("TransformExtension: depth", ShowDepth),
        ("ColorExtension", ShowColors),
        ("FloatExtension", ShowNumbers),
        ("IEnumerableExtension and ListExtension", ShowLists),
        ("TransformExtension: names", ShowNames),
        ("SpineExtension", ShowFigure),
        .. Pictured,
    ];

    private static void ShowPlaces(KitStage stage)
    {
        var bird = stage.Thing("duck", 150, 100, 160);
        // Each change starts from where the bird is at the click, so changes add up: from x = 150,
        // two clicks on "twice as far aside" lead to 600.
        foreach (var (name, change) in s_places)
            stage.Button(name, () => Go(change(bird.LocalPosition)));
        // The sign is drawn at each click, not once for the button, so the bird may also stay
        // where it is.
        stage.Button("to either side", () => Go(bird.LocalPosition.ExMultiplyX(RandomUtil.RandomSign())));
        // Moves nothing, but writes the text before the first click.
        Go(bird.LocalPosition);

        void Go(Vector3 place)
        {
            bird.LocalPosition = place;
            stage.Text = $"It is at {place:0}.";
        }
    }

    private static void ShowDepth(KitStage stage)
    {
        var fish = stage.Thing("fish");
        stage.Slide("how deep in the world", -300, 300, 0, fish.ExSetPositionZ);
        // This slider and the one above set the depth of the same node, so the one moved last
        // wins.
        stage.Slide("how deep on the table", -300, 300, 0, fish.ExSetLocalPositionZ);
        stage.Slide("how thick", 0, 3, 1, fish.ExSetLocalScaleZ);
        stage.Button("where is it?", () =>
        {
            var place = fish.Position;
            // ExSetZ changes the variable it is called on, which is why the position is first put
            // in one. The fish itself keeps its unrounded depth.
            place.ExSetZ(MathF.Round(place.Z));
            stage.Text = $"At {place:0}, and {fish.LocalScale.Z:0.0} thick.";
        });
    }

    private static void ShowColors(KitStage stage)
    {
        var paint = stage.Table.Picture(Pictures.Get("white circle"), new(-Apart, 0), 260);
        var flower = stage.Thing("tulip", 0);
        // The bee hangs on the flower, so that fading the flower alone can be told from fading it
        // with its children.
        flower.Picture(Pictures.Get("honeybee"), new(90, 90), 80, order: 11);
        var card = stage.Board.Image(new Sprite(Things.Card("7"))).Place(Corner.Middle, new(Apart, 0), new(180, 220));
        paint.Color = Colors.Orange;
        // Goes through the enum, so a formula added there gets its button by itself. Each one
        // starts from Colors.Orange and not from the disc's present colour, or grey would be made
        // from grey after the first click.
        foreach (var formula in Enum.GetValues<ColorExtension.GrayScaleFormula>())
            stage.Button($"{formula}", () => paint.Color = Colors.Orange.ExToGrayScale(formula));
        stage.Button("orange, half there", () => paint.Color = Colors.Orange.ExNewAlpha(0.5f));
        stage.Button("the disc comes", () => paint.ExFadeSpriteRenderer(0, 1, 1));
        stage.Button("the flower comes", () => flower.ExFadeSpriteRenderer(0, 1, 1));
        stage.Button("flower and bee", () => flower.ExFadeSpriteRendererWithChildren(0, 1, 1));
        stage.Button("the card", () => card.ExFadeGraphic(0, 1, 1));
    }

    private static void ShowNumbers(KitStage stage)
    {
        var sheet = stage.Board.Text("", 44).Place(Corner.Middle, s_middle, new(1000, 400));
        stage.Slide("a number", -20, 20, 7, Tell);
        // Fills the sheet before the slider is moved, so this number has to match the slider's
        // start. 7 lies between 5 and 10 and reads 5, 10, 5 and 0.143.
        Tell(7);

        void Tell(float number) => sheet.Text = string.Create(CultureInfo.InvariantCulture, $"""
            the nearest multiple of five: {number.ExRound(5):0}
            the one above: {number.ExCeiling(5):0}
            the one below: {number.ExTruncate(5):0}
            one divided by it: {number.ExReverse():0.###}
            """);
    }

    private static void ShowLists(KitStage stage)
    {
        var sheet = stage.Board.Text("", 36).Place(Corner.Middle, s_middle - new Vector2(0, 60), new(1200, 560));
        var words = stage.Board.TextField(Palette.Violet, "pear,fig,plum").Place(Corner.Middle, s_middle + new Vector2(0, 300), new(700, 88));
        stage.Text = "Write some words, with commas between them.";
        stage.Button("what can be said of them?", Tell);
        Tell();

        void Tell()
        {
            // Split gives at least one element, even for an empty text, so there is an element to
            // clamp to below. Spaces after a comma stay part of the word.
            string[] all = [.. words.Text.Split(',').Take(4)];
            // A second delegate is made from Tell further down. Delegates are equal when their
            // method and target are, so the two can match although they are different objects.
            Action tell = Tell;
            // With "pear,fig,plum" the first word with a p is pear and the last is plum, at index
            // 2 and so place 3; the tenth is clamped to plum. Three words have 3 * 2 * 1 = 6
            // orders, which all fit into the six taken, while four words have 24.
            sheet.Text = string.Join('\n',
            [
                $"with a dash: {all.ExToString(" - ")}; {(all.ExIsEmpty() ? "nothing is in them" : "something is in them")}",
                $"the first with a p: {(all.ExTryFirstOrDefault(HasP, out var first) ? first : "none")}, the last one: {(all.ExTryLastOrDefault(HasP, out var last) ? last : "none")}, which has the place {all.ExLastIndexOf(HasP) + 1}",
                $"the tenth, or the last that there is: {all.ExClampedElementAt(9)}",
                $"the first two: {all.ExCopy(2).ExToString()}; two from the second on: {all.ExCopy(1, 2).ExToString()}",
                $"backwards they are {(all.ExEquals([.. all.Reverse()]) ? "the same" : "others")}",
                $"in every order: {all.NextPermutation().Take(6).Select(static order => order.ExToString(" ")).ExToString("; ")}",
                $"the button {(tell.ExContains((Action)Tell) ? "tells" : "doesn't tell")} this",
            ]);
        }

        // Ordinal comparison minds the case, so "Pear" has no p.
        static bool HasP(string word) => word.Contains('p', StringComparison.Ordinal);
    }

    private static void ShowNames(KitStage stage)
    {
        var (tree, house) = (stage.Thing("deciduous tree", -Apart / 2, size: 330), stage.Thing("house", Apart, size: 330));
        // Hang returns the node it made, so this star lies under the owl, three levels below the
        // table, and the house's star only two. A search by steps therefore meets the house's star
        // first. A search by branches follows tree, owl and star before it comes to the house, so
        // the tree has to be made before the house.
        Hang(Hang(tree, "owl", -60), "star", 70);
        Hang(house, "star", 0);
        stage.Text = "The first star by steps belongs to the house, the first by branches to the owl.";
        stage.Button("by steps", () => Nod(stage.Table.ExTryFindChildBfs("star", out var star) ? star : null));
        stage.Button("by branches", () => Nod(stage.Table.ExTryFindChildDfs("star", out var star) ? star : null));
        stage.Button("a name with \"us\" in it", () => Nod(stage.Table.ExTryFindChildBfs("us", TransformExtension.ContainsWord, out var found) ? found : null));
        stage.Button("all stars", () => stage.Table.ExFindObjectsOfName<SpriteRenderer>("star").ForEach(static star => star?.Node.Pulse(1.5f)));
        stage.Button("the layers of a scene", () => stage.Text = typeof(SortingLayers).ExGetAllPublicConstantValues<string>().Select(static layer => layer.Name).ExToString(", "));
        stage.Button("opposite of up", () => stage.Text = $"{EDirection.Up.ExGetCounterDirection()}");

        static void Nod(Node? found) => found?.Pulse(1.5f);

        static Node Hang(Node on, string name, float x)
        {
            var thing = on.Picture(Pictures.Get(name), new(x, 60), 90, order: 20).Node;
            // The searches go by the name of the node, so it must be set here for "star" to be
            // found.
            thing.Name = name;
            return thing;
        }
    }

    private static void ShowFigure(KitStage stage)
    {
        var bimo = stage.Table.Figure(Cast.Bimo, new(100, -300), size: 1.3f);
        var dance = bimo.State.Set(0, "dance", loop: true);
        // Stops the dance from running on, so that the slider alone places it until "go on" sets
        // the scale back to 1.
        bimo.State.TimeScale = 0;
        // The share is written to the track and read back from it, so the text shows what the
        // track holds: the middle of the slider reads 0.50.
        stage.Slide("how far he is", 0, 1, 0, share => stage.Text = string.Create(CultureInfo.InvariantCulture, $"{dance.ExSetTrackTimeAsRatio(share).ExGetTrackTimeRatio():0.00} of the dance"));
        stage.Button("go on", () => bimo.State.TimeScale = 1);
        stage.Button("fade", () => bimo.Skeleton!.ExFadeSkeleton(0, 3));
        // Ends a fade under way, leaving the figure as faint as it has become until "be there"
        // brings it back to 1.
        stage.Button("no farther", () => stage.Text = $"{bimo.Skeleton!.ExDoKill()} movements have ended.");
        stage.Button("be there", () => bimo.Skeleton!.ExFadeSkeleton(1, 0.3f));
    }
}
