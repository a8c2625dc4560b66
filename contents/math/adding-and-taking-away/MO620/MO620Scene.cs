/*
 * Builds six subtraction stages in which fruits are dragged from a blanket to a friend's mouth.
 * One entry of s_picnics decides the number of fruits, the room in the mouth, the speech bubble
 * and the formula, so these agree. The fruits and their shadows are made from one list of places,
 * because MO620_Stage finds a shadow by the index of its fruit. The formula starts with small
 * heaps of fruit in place of its first two numbers, and the stage turns them into digits when it
 * asks for the rest.
 */
namespace Tovana.Contents.Math.MO620;

/// <summary>Six picnics: each friend wants some of the fruits.</summary>
public sealed class MO620Scene : Lecture
{
    private const float FriendX = -370, FeetY = -400, FriendHeight = 500, BlanketX = 270, BlanketY = -335, FruitHeight = 125, FormulaY = 205, SumSize = 125, SmallFruit = 52;
    private const int InRow = 5;

    /// <summary>
    /// Eaten has to stay below All, so that there is something left to count, and above zero, since
    /// the stage goes on when a fruit is dropped. The position of an entry also picks its question,
    /// so reordering the picnics means reordering MO620_SoundKey.Question as well.
    /// </summary>
    private static readonly (int All, int Eaten, string Fruit, SkeletonData Friend, Backdrop Where, Color Blanket, string Full)[] s_picnics =
    [
        (3, 2, "banana", Cast.Zerodavi, Backdrops.Meadow, Colors.Red, MO620_SoundKey.Full),
        (4, 2, "carrot", Cast.Ziri, Backdrops.Garden.In(Season.Spring), Colors.Blue, MO620_SoundKey.Full_Ziri),
        (5, 2, "red apple", Cast.Bimo, Backdrops.Orchard.In(Season.Autumn), Colors.Yellow, MO620_SoundKey.Full_Bimo),
        (6, 2, "strawberry", Cast.Dozo, Backdrops.FairyLand, Colors.Green, MO620_SoundKey.Full_Dozo),
        (7, 4, "watermelon", Cast.Vezez, Backdrops.Beach, Colors.Orange, MO620_SoundKey.Full_Vezez),
        (9, 5, "pear", Cast.Vezo, Backdrops.Mountainside, Colors.Purple, MO620_SoundKey.Full_Vezo),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 9);

    public override IEnumerable<string> Sums => s_picnics.Select(static picnic => Sum(picnic.All, picnic.Eaten));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xC9E59A));
        foreach (var (i, picnic) in s_picnics.Index())
            scene.Stage<MO620_Stage>(stage =>
            {
                picnic.Where.AddTo(stage.Node);
                (stage.task, stage.full) = (MO620_SoundKey.Question[i], picnic.Full);
                stage.character = stage.Node.Figure(picnic.Friend, new(FriendX, FeetY), height: FriendHeight, order: 10);
                stage.Node.Picture(Blanket(picnic.Blanket), new(BlanketX, BlanketY), 350, order: 12);
                var fruit = Pictures.Get(picnic.Fruit);
                // Adding InRow - 1 rounds the division up: 5 fruits need (5 + 4) / 5 = 1 row,
                // while 6 need 10 / 5 = 2.
                Vector2[] places = [.. Arrange.Rows(picnic.All, (picnic.All + InRow - 1) / InRow, new(148, 148)).Select(static at => at + new Vector2(BlanketX, BlanketY))];
                // Shadows lie at order 14, between the blanket at 12 and the fruits at 20, so a
                // fruit hides its shadow until it is taken away.
                stage.shadows = Array.ConvertAll(places, at => Shadow(stage.Node, fruit, at));
                stage.fruits = [.. places.Select((at, n) => Fruit(stage.Node, fruit, n, at))];
                // The node sits at 58 percent of the friend's height, -400 + 290 = -110, but its
                // area is as tall as the whole friend, so a drop need not hit the face.
                var mouth = new Node("mouth", stage.Node) { LocalPosition = new(FriendX, FeetY + (FriendHeight * 0.58f), 0) };
                mouth.Area(new(380, FriendHeight));
                // Room is the number to be eaten. Once it is used up the place is no longer free,
                // and that is how the stage knows that the meal is over. All pieces go to the same
                // spot, the middle of the mouth.
                stage.mouth = mouth.Add<DropPlace>(place => (place.Room, place.Spot) = (picnic.Eaten, static _ => default));
                var bubble = Things.SpeechBubble(330, 170);
                stage.bubble = stage.Node.Picture(bubble, new(FriendX + 130, 240), order: 30).Node;
                stage.bubble.Words($"{picnic.Eaten}", new(-65, 4), 120, Colors.Ink, order: 31);
                stage.bubble.Picture(fruit, new(60, 4), 100, order: 31);
                var board = Things.Card("", Color.White, 780, 200);
                stage.formula = stage.Node.SumOn(board, Sum(picnic.All, picnic.Eaten), new(BlanketX, FormulaY), SumSize, order: 30);
                // The parts count the signs too: in "5 - 2 = 3" the 5 is part 0, the 2 is part 2
                // and the 3 is part 4. The last one gets no heap, as the stage asks for it.
                foreach (var (part, count) in new[] { (MO620_Stage.All, picnic.All), (MO620_Stage.Eaten, picnic.Eaten) })
                    stage.formula.Show(part, Heap(fruit, count), 3 * SmallFruit);
                stage.clear = stage.Node.Effect(Particles.Clear, order: 70);
            });
    }

    private static string Sum(int all, int eaten) => $"{all} - {eaten} = {all - eaten}";

    private static Node Shadow(Node stage, Picture fruit, Vector2 at)
    {
        var shadow = stage.Picture(fruit.Silhouette(Color.Rgb(0x3B2F63)), at, FruitHeight, order: 14);
        shadow.Color = Color.White.WithAlpha(0.2f);
        return shadow.Node;
    }

    private static LoosePiece Fruit(Node stage, Picture fruit, int i, Vector2 at)
    {
        var node = new Node($"fruit {i + 1}", stage) { LocalPosition = new(at, 0) };
        node.Picture(fruit, default, FruitHeight, order: 20);
        // Just under the 148 between two places, so that the areas of neighbours don't overlap.
        node.Area(new(146));
        BrightEdge.Add(node);
        return node.Add<LoosePiece>();
    }

    /// <summary>So many fruits in place of their number.</summary>
    private static Picture Heap(Picture fruit, int count) => Picture.Draw($"{count} {fruit.Name}", 3 * SmallFruit, 3 * SmallFruit, p =>
    {
        // Rows of up to three, rounded up: 4 fruits take (4 + 2) / 3 = 2 rows. The picture has
        // room for three rows, so nine is the limit, which the last picnic reaches.
        foreach (var at in Arrange.Rows(count, (count + 2) / 3, new(SmallFruit)))
            p.Draw(fruit, Rect.Around(at, new(SmallFruit * 0.95f)));
    });

    /// <summary>It lies in the grass, so its far edge is the shorter one.</summary>
    private static Picture Blanket(Color color) => Picture.Draw($"picnic blanket {color}", 860, 350, p =>
    {
        // Half the widths of the near and far edge, and half the height. They stay inside the 860
        // by 350 picture, with a little left for the lifted edge.
        const float Near = 415, Far = 350, Half = 165;
        var cloth = Shape.Polygon(new(-Far, Half), new(Far, Half), new(Near, -Half), new(-Near, -Half));
        p.Lift(cloth, 6);
        p.Fill(cloth, Color.Rgb(0xFFFBF2));
        p.Within(cloth, p =>
        {
            // Eight stripes, from -0.875 to 0.875. Each x is a share of half the width, multiplied
            // by Far at the top and by Near at the bottom, so the stripes lean together towards
            // the far edge.
            for (var x = -0.875f; x < 1; x += 0.25f)
                p.Fill(Shape.Polygon(new((x - 0.06f) * Far, Half), new((x + 0.06f) * Far, Half), new((x + 0.06f) * Near, -Half), new((x - 0.06f) * Near, -Half)), color.WithAlpha(0.26f));
            // The bands grow from 34 to 46 towards the viewer to match the slant. They are as wide
            // as the picture, and Within cuts them off at the edges of the cloth.
            foreach (var (y, height) in new[] { (122, 34), (46, 38), (-36, 42), (-124, 46) })
                p.Fill(Craft.Box(0, y, 860, height, 0), color.WithAlpha(0.26f));
        });
    });
}
