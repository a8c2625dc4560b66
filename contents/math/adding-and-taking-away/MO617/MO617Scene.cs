/*
 * Builds the lecture from Rounds: those without cars become neighbouring stages in one sliding
 * group, and those with cars become stages of their own after it. Fill dresses a stage from its
 * round, and Person makes each friend or car with its bubble and touch area. Rounds,
 * RepeatsAnswers and Cover can be overridden, and Numbers and Sums follow from the same rounds, so
 * what is announced fits what is played.
 */
namespace Tovana.Contents.Math.MO617;

/// <summary>Friends in white shirts, then in white cars. Each of them gets the crayon with the answer to a sum.</summary>
[SoundsOf(typeof(SumPaintStage))]
public class MO617Scene : Lecture
{
    private const float FriendsY = -200, FriendHeight = 375, CarHeight = 270, Apart = 440, SumY = 318, CrayonsY = -390, CrayonsApart = 280, CrayonHeight = 290, Middle = 130, BubbleHeight = 150, SlideSeconds = 2;

    /// <param name="Crayons">Their numbers and colours.</param>
    protected sealed record Round(Backdrop Where, bool HasCars, (int Number, Color Color)[] Crayons, params (string Sum, SkeletonData Friend, string Thanks)[] Friends);

    /// <summary>
    /// Made at the first reading and then kept, as Build, Fill, Numbers and Sums all come back to
    /// it. Rounds without cars stand first, since their index is also their place in the row. Each
    /// sum needs a crayon with its answer, in a colour that MO617_Person has a skin for.
    /// MO617_Stage has three closing lines for shirts and three for cars, so a fourth round of
    /// either kind needs another line there.
    /// </summary>
    protected virtual IReadOnlyList<Round> Rounds => field ??=
    [
        new(Backdrops.Garden.In(Season.Spring), false, [(3, Colors.Red)], ("1 + 2 = 3", Cast.Bimo, MO617_SoundKey.character_1_Bimo), ("2 + 1 = 3", Cast.Vezez, MO617_SoundKey.character_2_Vezez)),
        new(Backdrops.Playground, false, [(4, Colors.Blue), (5, Colors.Purple)], ("3 + 2 = 5", Cast.Vezo, MO617_SoundKey.character_1_Vezo), ("1 + 3 = 4", Cast.Dozo, MO617_SoundKey.character_2_Dozo)),
        new(Backdrops.Beach, false, [(5, Colors.Green), (6, Colors.Orange)], ("1 + 4 = 5", Cast.Vovev, MO617_SoundKey.character_1_Vovev), ("3 + 3 = 6", Cast.Komi, MO617_SoundKey.character_2_Komi), ("2 + 4 = 6", Cast.Ziri, MO617_SoundKey.character_1_Ziri)),
        new(Backdrops.Meadow, true, [(7, Colors.Purple)], ("5 + 2 = 7", Cast.Dodu, MO617_SoundKey.character_1_Dodu), ("3 + 4 = 7", Cast.Bimo, MO617_SoundKey.character_2_Bimo)),
        new(Backdrops.Beach.At(Daytime.Evening), true, [(7, Colors.Blue), (8, Colors.Red)], ("4 + 4 = 8", Cast.Veziz, MO617_SoundKey.character_1_Veziz), ("6 + 1 = 7", Cast.Rudov, MO617_SoundKey.character_2_Rudov)),
        new(Backdrops.Park.In(Season.Autumn), true, [(7, Colors.Green), (9, Colors.Orange)], ("3 + 4 = 7", Cast.Vezo, MO617_SoundKey.character_1_Vezo), ("5 + 4 = 9", Cast.Zoder, MO617_SoundKey.character_2_Zoder), ("2 + 5 = 7", Cast.Vezez, MO617_SoundKey.character_1_Vezez)),
    ];

    /// <summary>Whether the answer of each sum is said once more before it is painted.</summary>
    protected virtual bool RepeatsAnswers => true;

    protected virtual Color Cover => Color.Rgb(0xFFD98A);

    /// <summary>
    /// The stage says a number alone only when it repeats answers. The crayons of these rounds give
    /// 3 to 9, each once, though 7 is in three rounds.
    /// </summary>
    public override IEnumerable<int> Numbers => RepeatsAnswers ? Rounds.SelectMany(static round => round.Crayons).Select(static crayon => crayon.Number).Distinct() : base.Numbers;

    /// <summary>
    /// "3 + 4 = 7" is asked in two rounds, but listed once.
    /// </summary>
    public override IEnumerable<string> Sums => Rounds.SelectMany(static round => round.Friends).Select(static friend => friend.Sum).Distinct();

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Cover);
        // The friends without cars stand in places that lie side by side.
        scene.Stage<MoveTransitionStageGroup>(walk =>
        {
            // One move to the left is as wide as the distance between two stages, so it puts the
            // next place exactly where the last one was.
            walk.moveInfo = new(walk.Node, new(-Backdrop.Width, 0, 0), SlideSeconds);
            // The index is taken before the filter, so it stays the position in Rounds that Fill
            // needs; the cars below start at 3, not at 0.
            foreach (var (i, _) in Rounds.Index().Where(static round => !round.Item.HasCars))
                scene.Stage<MO617_Stage>(walk, stage =>
                {
                    stage.Node.LocalPosition = new(i * Backdrop.Width, 0, 0);
                    Fill(stage, i);
                });
        });
        foreach (var (i, _) in Rounds.Index().Where(static round => round.Item.HasCars))
            scene.Stage<MO617_Stage>(stage => Fill(stage, i));
    }

    /// <summary>
    /// The number is the position in Rounds, and it picks the opening narration, too.
    /// </summary>
    private void Fill(MO617_Stage stage, int number)
    {
        var round = Rounds[number];
        round.Where.AddTo(stage.Node);
        (stage.task, stage.hasCars, stage.repeatsAnswer) = (MO617_SoundKey.stage_start_nar[number], round.HasCars, RepeatsAnswers);
        if (round.HasCars)
            stage.Node.Picture(s_road, new(0, FriendsY - 12), order: 5);
        stage.persons = [.. round.Friends.Zip(Arrange.Row(round.Friends.Length, Apart), (friend, at) => Person(stage.Node, friend.Sum, friend.Friend, round.HasCars, at.X))];
        // Both names mean the same array, and thanks and numbers keep the order of the friends, so
        // one index finds the person, the words and the answer.
        stage.targets = stage.persons;
        stage.thanks = [.. round.Friends.Select(static friend => friend.Thanks)];
        stage.numbers = [.. round.Friends.Select(static friend => int.Parse(friend.Sum.Split(' ')[^1]))];
        // Only the crayons are shuffled. Each carries its own number, so its place needn't match
        // that of a friend.
        stage.tools = [.. Game.Current.Random.Shuffle(round.Crayons).Zip(Arrange.Row(round.Crayons.Length, CrayonsApart), (crayon, at) => PaintTool.Crayon(stage.Node, crayon.Number, crayon.Color, new(at.X, CrayonsY), CrayonHeight))];
        stage.clear = stage.Node.Effect(round.HasCars ? Particles.Clear : Particles.Confetti, order: 70);
    }

    /// <summary>A friend or a car, with the sum in a bubble above, which takes crayons, too. Its node lies where it is painted.</summary>
    private static MO617_Person Person(Node stage, string sum, SkeletonData friend, bool hasCar, float x)
    {
        // The node lies 130 above FriendsY, at -70, and the figure is set down again by as much.
        var node = new Node(friend.Name, stage) { LocalPosition = new(x, FriendsY + Middle, 0) };
        var (look, height) = hasCar ? (Vehicles.Get("car"), CarHeight) : (friend, FriendHeight);
        var figure = node.Figure(look, new(0, -Middle), height: height, order: 10);
        var above = hasCar ? SumY - 100 : SumY;
        const float Bottom = -160;
        // The area reaches from Bottom to the upper edge of the bubble, so touching the sum counts
        // as well. For a friend that is 318 + 75 + 160 = 553 high with its middle at 116.5; for a
        // car, whose bubble hangs 100 lower, it is 453.
        var area = above + (BubbleHeight / 2) - Bottom;
        node.Area(new(350, area), new(0, Bottom + (area / 2)));
        node.Add<DropPlace>().Aim = node;
        var bubble = Things.SpeechBubble(390, BubbleHeight, tail: 0, Color.White);
        node.Picture(bubble, new(0, above), order: 31);
        // A car gets the friend as its driver, who is seated anew with each skin. Without a car
        // the friend is the figure itself, and the driver stays null.
        return node.Add<MO617_Person>().Want(figure, hasCar ? friend : null, sum, new(0, above + 14));
    }

    /// <summary>A yard without lanes: nobody paints where others drive.</summary>
    private static readonly Picture s_road = Picture.Draw("yard for painted cars", 2400, 130, static p =>
    {
        // The lighter box comes first, because the darker one, 24 less in height, has to leave
        // some of it showing as an edge.
        p.Fill(Craft.Box(0, 0, 2400, 130, 0), Color.Rgb(0xD9D3C7));
        p.Fill(Craft.Box(0, 0, 2400, 106, 0), Color.Rgb(0x7E8296));
    });
}
