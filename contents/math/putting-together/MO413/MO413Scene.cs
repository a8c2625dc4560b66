/*
 * Builds one stage for each row of a table of plays: backdrop, curtain, booth, two counting hands,
 * puppets on the shelf and tickets to choose from. Each hand becomes a Share whose room is its
 * number of raised fingers, and each puppet a LoosePiece. Hands and shares are in the same order,
 * left before right, and MO413_Stage finds the hand of a share by that index. The right ticket
 * doubles as the stage's total.
 */
namespace Tovana.Contents.Math.MO413;

/// <summary>Five plays in a finger theatre. Every raised finger gets a puppet.</summary>
public sealed class MO413Scene : Lecture
{
    private const float HandX = 350, HandY = -430, HandSize = 1.9f, ShelfY = -430, PuppetsApart = 200, InPuppet = 50;

    /// <summary>
    /// A row must hold as many heads as Left and Right together, all different, and a ticket with
    /// their sum. Without that ticket the search for the total gives -1, and building the stage
    /// fails.
    /// </summary>
    private static readonly (Backdrop Where, Color Booth, int Left, int Right, string[] Heads, int[] Tickets, string Task)[] s_plays =
    [
        (Backdrops.Garden.In(Season.Spring), Colors.Green, 1, 1, ["rabbit-face", "fox"], [3, 2], MO413_SoundKey.Narration2),
        (Backdrops.UnderWater, Colors.Blue, 1, 2, ["octopus", "tropical-fish", "turtle"], [2, 3, 4], MO413_SoundKey.Narration2),
        (Backdrops.Castle, Colors.Pink, 2, 2, ["princess", "dragon-face", "unicorn", "frog"], [4, 5, 3], MO413_SoundKey.Castle),
        (Backdrops.Space, Colors.Purple, 3, 1, ["robot", "alien", "monkey-face", "astronaut"], [5, 3, 4], MO413_SoundKey.Space),
        (Backdrops.SnowField, Colors.Orange, 2, 3, ["penguin", "polar-bear", "santa-claus", "owl", "wolf"], [4, 5, 6], MO413_SoundKey.Snow),
    ];

    public override IEnumerable<int> Numbers => [1, 2, 3];

    /// <summary>
    /// Made from the same rows and by the same formula as each stage's sum, so the two agree when a
    /// row changes.
    /// </summary>
    public override IEnumerable<string> Sums => s_plays.Select(static play => Formula.Sum(play.Left, play.Right));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        foreach (var play in s_plays)
            scene.Stage<MO413_Stage>(stage =>
            {
                play.Where.AddTo(stage.Node);
                (stage.task, stage.sum) = (play.Task, Formula.Sum(play.Left, play.Right));
                stage.curtain = stage.Node.StageCurtain();
                // The middle lies at -540 + 125 = -415, so the booth covers -540 to -290 and hides
                // the lower part of the hands, which are drawn at order 10.
                stage.Node.Picture(MO413_Puppets.Booth(play.Booth), new(0, -540 + (MO413_Puppets.BoothHeight / 2)), MO413_Puppets.BoothHeight, order: 20);
                stage.hands = [Hand(stage.Node, play.Left, isRight: false, play.Booth), Hand(stage.Node, play.Right, isRight: true, play.Booth)];
                stage.shares = [.. stage.hands.Select(static hand => Fingers(hand))];
                // Zip gives no index, so it is looked up by name. A head that occurred twice would
                // get the index of the first one, and with it the same order and colour.
                stage.pieces = [.. play.Heads.Zip(Arrange.Row(play.Heads.Length, PuppetsApart), (head, at) => Puppet(stage.Node, head, Array.IndexOf(play.Heads, head), at + new Vector2(0, ShelfY)))];
                stage.answers = new Node("tickets", stage.Node) { LocalPosition = new(0, ShelfY, 0) }.Add<AnswerRow>();
                // The tickets become children of the answer row, so the row has to be made first.
                // They get no position here; the stage sets them out.
                stage.tickets = [.. play.Tickets.Select(number => Ticket(stage.answers.Node, number))];
                // Tickets with the number of a single hand, a likely slip. For 1 and 2 fingers
                // with tickets 2, 3 and 4 that is the 2; for 2 and 3 fingers with 4, 5 and 6 there
                // is none.
                stage.oneHand = [.. stage.tickets.Where((_, i) => play.Tickets[i] == play.Left || play.Tickets[i] == play.Right)];
                stage.total = stage.tickets[Array.IndexOf(play.Tickets, play.Left + play.Right)];
                stage.confetti = stage.Node.Effect(Particles.Confetti, order: 70);
            });
    }

    private static CountingHand Hand(Node stage, int count, bool isRight, Color sleeve) =>
        stage.CountingHand(count, new(isRight ? HandX : -HandX, HandY), HandSize, order: 10, isRight, sleeve);

    /// <summary>The raised fingers of a hand take as many puppets.</summary>
    private static Share Fingers(CountingHand hand)
    {
        // Without the arm, which goes on behind the puppets: what is only moved there isn't brought yet.
        var fingers = new Node("fingers", hand.Node);
        // The area is 620 high around a point 530 above the hand's origin, so it begins at 220,
        // above the arm.
        fingers.Area(new(460, 620), new(0, 530));
        return hand.Node.Add<Share>(share =>
        {
            share.number = hand.Node.NumberSign(hand.Count, new(0, 230), order: 15);
            // The spot is worked out when it is asked for, so it fits the finger where it is at
            // that moment. An index past the last finger is held there: on a hand with one finger,
            // 1 becomes 0.
            share.place = fingers.Add<DropPlace>(place => (place.Room, place.Spot) = (hand.Count, i => OnFinger(hand, System.Math.Min(i, hand.Count - 1))));
        });
    }

    private static Vector2 OnFinger(CountingHand hand, int finger)
    {
        // The tip is turned into the hand's own coordinates, which also fit the drop place, as
        // that node was put into the hand without a shift.
        var tip = hand.Node.ToLocal(hand.Tip(finger).Position);
        return new(tip.X, tip.Y - InPuppet);
    }

    private static LoosePiece Puppet(Node stage, string head, int index, Vector2 at)
    {
        // The remainder keeps the colour index within the list whatever the name's length; "fox"
        // as second puppet gives 1 * 3 + 3 = 6. The order grows with the index, so neighbours
        // overlap in a fixed way, before the booth at 20 and behind the tickets at 45.
        var puppet = stage.Picture(MO413_Puppets.Puppet(head, Colors.Eight[((index * 3) + head.Length) % Colors.Eight.Count]), at, MO413_Puppets.Height, order: 30 + index).Node;
        puppet.Area(new(180, MO413_Puppets.Height));
        return puppet.Add<LoosePiece>();
    }

    private static Node Ticket(Node parent, int number)
    {
        var ticket = new Node($"ticket {number}", parent);
        ticket.Picture(MO413_Puppets.Ticket(number), default, 160, order: 45);
        ticket.Area(new(MO413_Puppets.TicketWidth, 160));
        return ticket;
    }
}
