namespace Tovana.Modules.CountingHands;

/// <summary>A die that rolls, and two hands that show its number together. Whoever derives from it says which numbers, and what is said.</summary>
public abstract class DieHandsScene : Lecture
{
    private const float HandsX = 150, HandsApart = 500, HandsY = -440, HandSize = 1.5f, DieSize = 460, DieInBubble = 215;

    private static readonly Vector2 s_bubble = new(-480, 265);

    /// <summary>A roll of the die.</summary>
    /// <param name="Color">The die's, and that of the sleeves.</param>
    /// <param name="Start">How many fingers one hand raises by itself.</param>
    /// <param name="IsLeft">Whether the child counts with the left hand.</param>
    protected sealed record Round(Backdrop Where, SkeletonData Friend, Color Color, int Number, int Start, bool IsLeft)
    {
        public string Sum => IsLeft ? $"{Number - Start} + {Start} = {Number}" : $"{Start} + {Number - Start} = {Number}";
    }

    protected abstract IReadOnlyList<Round> Rounds { get; }

    /// <summary>The keys of what is said before the first roll, before the others, and when the hands come for the first times.</summary>
    protected abstract (string First, string Next, string Hands) Lines { get; }

    /// <summary>The keys of what is asked when one hand has raised its fingers, round by round.</summary>
    protected abstract IReadOnlyList<string> Questions { get; }

    /// <summary>What hides the change from one round to the next.</summary>
    protected abstract Color Cover { get; }

    /// <summary>Whether the last round ends with its tune, too.</summary>
    protected virtual bool RingsAtEnd => false;

    public override IEnumerable<int> Numbers => Enumerable.Range(1, Rounds.Max(static round => round.Number));

    public override IEnumerable<string> Sums => Rounds.Select(static round => round.Sum);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Cover);
        foreach (var (i, round) in Rounds.Index())
            scene.Stage<DieHandsStage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.number, stage.startNumber, stage.sum, stage.diceRest, stage.diceRestSize) = (round.Number, round.Start, round.Sum, s_bubble + new Vector2(0, 20 - (DieInBubble / 2)), DieInBubble / DieSize);
                (stage.task, stage.handsCome, stage.question) = (i == 0 ? Lines.First : Lines.Next, i < 2 ? Lines.Hands : "", Questions[i]);
                stage.friend = stage.Node.Figure(round.Friend, new(-540, -460), 0.95f, order: 10);
                stage.dice = stage.Node.Die(1, new(HandsX, -430), DieSize, round.Color, order: 20);
                stage.dice.Node.Area(new(DieSize, DieSize), new(0, DieSize / 2));
                var bubble = Things.SpeechBubble(400, 290, tail: 0);
                stage.bubble = stage.Node.Picture(bubble, s_bubble, order: 18).Node;
                stage.handParent = new Node("hands", stage.Node);
                stage.hands = [Hand(stage.handParent, -0.5f, round.Color), Hand(stage.handParent, 0.5f, round.Color)];
                (stage.isLeftInteractionHand, stage.ringsAtEnd) = (round.IsLeft, RingsAtEnd);
                stage.numbers = [.. stage.hands.Select(static hand => Label(hand.Node.Parent!, hand.Node.LocalPosition.X))];
                stage.particle = stage.Node.Effect(Particles.Stars with { Looks = [Pictures.Get("coin")], Colors = [Color.White] }, order: 60);
            });
    }

    private static CountingHand Hand(Node parent, float side, Color sleeve)
    {
        var hand = parent.CountingHand(0, new(HandsX + (side * HandsApart), HandsY), HandSize, order: 30, isRight: side > 0, sleeve);
        hand.Node.Area(new(440, 560), new(0, 250));
        return hand;
    }

    private static TextRenderer Label(Node parent, float x) =>
        parent.Picture(s_label, new(x, HandsY + 60), order: 60).Node.Words("", new(0, 2), 100, Colors.Ink, order: 61);

    private static readonly Picture s_label = Picture.Draw("number of a hand", 140, 140, static p =>
    {
        p.Fill(Shape.Circle(66), Color.Rgb(0xF2B632));
        p.Fill(Shape.Circle(56), Color.Rgb(0xFFFDF4));
    });
}
