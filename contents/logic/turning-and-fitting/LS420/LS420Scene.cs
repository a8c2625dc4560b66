namespace Tovana.Contents.Logic.LS420;

/// <summary>Five ghosts in the night. They differ in what they wear, then in what they hold, and at last in the hand that holds it.</summary>
public sealed class LS420Scene : Lecture
{
    private const float GhostHeight = 470, CardWidth = 250, CardHeight = 300, Apart = 280;

    private static readonly Vector2 s_ghost = new(0, 120), s_cards = new(0, -372);

    private static readonly Ghost
        s_hat = new(Colors.Red, "top hat"),
        s_scarf = new(Colors.Green),
        s_lantern = new(Colors.Orange, Thing: "jack o lantern"),
        s_king = new(Colors.Purple, "crown", "lollipop"),
        s_last = new(Colors.Blue, "top hat", "balloon");

    /// <summary>The first ghost is the one who spins; its card lies at the place that is named.</summary>
    private static (Backdrop Where, float Slant, int AnswerIndex, Ghost Ghost, (Ghost Ghost, string Reason)[] Others, string Hi, string Question, string Smile)[] Rounds =>
    [
        (Backdrops.Castle.At(Daytime.Night), 30, 1, s_hat,
            [(s_hat with { Hat = "crown" }, LS420_SoundKey.fail_0)],
            LS420_SoundKey.hi_0, LS420_SoundKey.ask_0, LS420_SoundKey.smile_0),
        (Backdrops.Street.In(Season.Autumn).At(Daytime.Night), 45, 0, s_scarf,
            [(s_scarf with { Scarf = Colors.Red }, LS420_SoundKey.fail_1_0), (s_scarf with { Scarf = Colors.Yellow }, LS420_SoundKey.fail_1_1)],
            LS420_SoundKey.hi_1, LS420_SoundKey.ask_1, LS420_SoundKey.smile_1),
        (Backdrops.Meadow.In(Season.Autumn).At(Daytime.Night), 45, 2, s_lantern,
            [(s_lantern with { Thing = "bell" }, LS420_SoundKey.fail_2_0), (s_lantern with { Thing = "candle" }, LS420_SoundKey.fail_2_1)],
            LS420_SoundKey.hi_2, LS420_SoundKey.ask_2, LS420_SoundKey.smile_2),
        (Backdrops.Bedroom.At(Daytime.Night), 60, 1, s_king,
            [(s_king with { Thing = "balloon" }, LS420_SoundKey.fail_3_0), (s_king with { Hat = "top hat" }, LS420_SoundKey.fail_3_1)],
            LS420_SoundKey.hi_3, LS420_SoundKey.ask_3, LS420_SoundKey.smile_3),
        (Backdrops.AmusementPark.At(Daytime.Night), 90, 0, s_last,
            [(s_last with { IsMirrored = true }, LS420_SoundKey.fail_4_0), (s_last with { Scarf = Colors.Red }, LS420_SoundKey.fail_4_1)],
            LS420_SoundKey.hi_4, LS420_SoundKey.ask_4, LS420_SoundKey.smile_4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x453A7C));
        foreach (var round in Rounds)
            scene.Stage<LS420_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.pivot = new("ghost", stage.Node) { LocalPosition = new(s_ghost, 0) };
                var size = GhostHeight / round.Ghost.Figure.Bounds.Height;
                stage.hero = stage.pivot.Figure(round.Ghost.Figure, new(0, -GhostHeight / 2), size, order: 20);
                round.Ghost.Dress(stage.hero.Skeleton);
                var spots = Arrange.Row(round.Others.Length + 1, Apart);
                (spots[0], spots[round.AnswerIndex]) = (spots[round.AnswerIndex], spots[0]);
                stage.choices = [.. new[] { round.Ghost }.Concat(round.Others.Select(static other => other.Ghost)).Zip(spots, (ghost, spot) => Card(stage.Node, ghost, s_cards + spot))];
                stage.answers = [stage.choices[0]];
                stage.useShuffle = true;
                stage.reasons = round.Others.Zip(stage.choices.Skip(1)).ToDictionary(static other => other.Second, static other => other.First.Reason);
                (stage.slant, stage.hi, stage.question, stage.smile) = (round.Slant, round.Hi, round.Question, round.Smile);
            });
    }

    private static Node Card(Node stage, Ghost ghost, Vector2 at)
    {
        var look = ghost.OnCard(CardWidth, CardHeight);
        var card = stage.Picture(look, at, order: 50).Node;
        card.Name = "ghost";
        card.Area(new(CardWidth, CardHeight));
        var frame = card.Picture(Ghost.Frame(CardWidth, CardHeight), default, order: 51);
        card.Add<LitFrame>(lit => lit.frame = frame);
        return card;
    }
}
