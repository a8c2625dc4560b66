namespace Tovana.Contents.Logic.LC401;

/// <summary>A slide in five places. Those who slide together wear or hold the same.</summary>
public class LC401Scene : Lecture
{
    private const float Ground = -225, SlideAt = -345, SlideSize = 0.85f, FriendSize = 0.78f, FirstPlace = 100, Apart = 172;
    private const float CardAt = -402, CardSize = 262, CardsApart = 310, InCard = 240;

    protected virtual IReadOnlyList<SlideRound> Rounds =>
    [
        new(Backdrops.Meadow, Colors.Blue, LC401_SoundKey.kr_l_2na_12_01, LC401_SoundKey.shirts, LC401_SoundKey.shirts_smile,
            [InShirt("boy", Colors.Red), InShirt("rabbit", Colors.Red), InShirt("girl", Colors.Red)],
            InShirt("cat", Colors.Red), InShirt("dog", Colors.Blue, LC401_SoundKey.blue_shirt), InShirt("child", Colors.Green, LC401_SoundKey.green_shirt)),
        new(Backdrops.Bay, Colors.Orange, LC401_SoundKey.hi_1, LC401_SoundKey.hats, LC401_SoundKey.hats_smile,
            [InHat("koala", "top hat"), InHat("pig", "womans hat"), InHat("mole", "billed cap")],
            InHat("frog", "graduation cap"), new(Guests.Get("lion"), Pictures.Get("tulip"), LC401_SoundKey.lion_flower), new(Guests.Get("monkey"), null, LC401_SoundKey.no_hat)),
        new(Backdrops.SnowField, Colors.Purple, LC401_SoundKey.hi_2, LC401_SoundKey.coats, LC401_SoundKey.coats_smile,
            [InCoat("bear", Colors.Red), InCoat("wolf", Colors.Yellow), InCoat("hamster", Colors.Blue)],
            InCoat("raccoon", Colors.Green), new(Guests.Get("cow"), null, LC401_SoundKey.no_coat), InHat("tiger", "top hat", LC401_SoundKey.tiger_hat)),
        new(Backdrops.Pasture.In(Season.Spring), Colors.Yellow, LC401_SoundKey.hi_3, LC401_SoundKey.skirts, LC401_SoundKey.skirts_smile,
            [InSkirt("girl", Colors.Purple), InSkirt("cow", Colors.Orange), InSkirt("mouse", Colors.Green)],
            InSkirt("cat", Colors.Blue), new(Guests.Get("boy"), null, LC401_SoundKey.boy_trousers), new(Guests.Get("uncle"), null, LC401_SoundKey.man_trousers)),
        new(Backdrops.AmusementPark.At(Daytime.Evening), Colors.Green, LC401_SoundKey.hi_4, LC401_SoundKey.balloons, LC401_SoundKey.balloons_smile,
            [WithBalloon("dog", Colors.Yellow), WithBalloon("princess", Colors.Blue), WithBalloon("robot", Colors.Green)],
            WithBalloon("tiger", Colors.Red), new(Guests.Get("pig"), Pictures.Get("ice cream"), LC401_SoundKey.pig_ice), new(Guests.Get("boy"), Pictures.Get("lollipop"), LC401_SoundKey.boy_lollipop)),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD9A8));
        foreach (var round in Rounds)
            scene.Stage<LC401_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.slide = stage.Node.Slide(new(round.Slide), new(SlideAt, Ground), order: 10);
                stage.slide.Node.LocalScale = new(SlideSize);
                // Whoever slides first goes furthest; the place next to the slide stays free.
                // What somebody holds is seen before the neighbour.
                stage.friends = [.. round.Friends.Select((friend, i) => friend.AddTo(stage.Node, new(FirstPlace + (Apart * (3 - i)), Ground), FriendSize, 20 + i))];
                stage.fourth = round.Answer.AddTo(stage.Node, new(FirstPlace, Ground), FriendSize, order: 30);
                stage.questionMark = stage.Node.QuestionMark(new(FirstPlace, Ground));
                (stage.hi, stage.question, stage.smile) = (round.Hi, round.Question, round.Smile);
                var size = InCard / round.Others.Prepend(round.Answer).Max(static friend => MathF.Max(friend.Figure.Bounds.Width, friend.Figure.Bounds.Height));
                stage.choices = [.. round.Others.Prepend(round.Answer).Zip(Arrange.Row(round.Others.Length + 1, CardsApart), (friend, at) => Card(stage.Node, friend, new(at.X, CardAt), round.Slide, size))];
                stage.answers = [stage.choices[0]];
                stage.reasons = stage.choices.Skip(1).Zip(round.Others).ToDictionary(static other => other.First, static other => other.Second.Reason);
                stage.useShuffle = true;
            });
    }

    /// <param name="size">One for all cards of a round, or a boy would be taller than his uncle.</param>
    private static Node Card(Node stage, SlideFriend friend, Vector2 at, Color color, float size)
    {
        var card = Things.Card("", color, CardSize, CardSize);
        var node = stage.Picture(card, at, order: 50).Node;
        node.Name = friend.Figure.Name;
        node.Area(new(CardSize));
        friend.AddTo(node, new(0, 24 - (CardSize / 2)), size, order: 51, mostHeld: 620);
        return node;
    }

    private static SlideFriend InShirt(string guest, Color color, string reason = "") => SlideFriend.Dressed(guest, $"in a shirt {color}", look => look with { Shirt = color }, reason);

    private static SlideFriend InHat(string guest, string hat, string reason = "") => SlideFriend.Dressed(guest, $"with a {hat}", look => look with { Hat = Pictures.Get(hat) }, reason);

    private static SlideFriend InCoat(string guest, Color color) => SlideFriend.Dressed(guest, "in a coat", look => look with { Dress = Dress.Coat, DressColor = color, Shirt = color });

    private static SlideFriend InSkirt(string guest, Color color) => SlideFriend.Dressed(guest, "in a skirt", look => look with { Dress = Dress.Skirt, DressColor = color });

    private static SlideFriend WithBalloon(string guest, Color color)
    {
        var balloon = Balloon(color);
        return new(Guests.Get(guest), balloon) { HeldHeight = balloon.Size.Y };
    }

    /// <summary>The hand holds the middle of the picture, which is the lower end of the string.</summary>
    private static Picture Balloon(Color color) => Picture.Draw($"string with a balloon {color}", 460, 1060, p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(0, 0).Curve(60, 100, 20, 240, 71, 358)), Colors.Ink, 5);
        p.Draw(Pictures.Get("balloon").Tint(color), new(35, 345, 170, 170));
    });
}
