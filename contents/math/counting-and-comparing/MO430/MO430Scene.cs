namespace Tovana.Contents.Math.MO430;

/// <summary>Seven rivers with two stepping stones. One has lost its number, and carries nobody until it is found.</summary>
public sealed class MO430Scene : Lecture
{
    private const float BankX = 570, FeetY = -150, StoneX = 195, StoneY = -215, SignY = 165, AnswersY = -430, FriendSize = 0.8f;

    private static readonly Crossing s_intro = new(1, 2, Backdrops.Meadow, Cast.Zerodavi);

    private static readonly (Crossing Crossing, int[] Choices, string Task, string Sum, string Hint)[] s_rounds =
    [
        (new(4, 1, Backdrops.Park, Cast.Bimo), [2, 1, 3], MO430_SoundKey.kr_mo430_na2_01, MO430_SoundKey.kr_mo417_na_10, MO430_SoundKey.kr_mo430_na2_06),
        (new(2, 1, Backdrops.DinosaurLand, Cast.Dozo), [1, 2, 3], MO430_SoundKey.kr_mo430_na2_03, MO430_SoundKey.kr_mo412_na_03, MO430_SoundKey.kr_mo430_na2_04),
        (new(3, 1, Backdrops.Orchard.In(Season.Autumn), Cast.Vezez), [3, 2, 1], MO430_SoundKey.AskFourWithThree, MO430_SoundKey.kr_mo412_na_05, MO430_SoundKey.kr_mo430_na2_05),
        (new(2, 2, Backdrops.Meadow.At(Daytime.Evening), Cast.Vovev), [1, 3, 2], MO430_SoundKey.AskFourWithTwo, MO430_SoundKey.kr_mo412_na_04, MO430_SoundKey.kr_mo430_na2_05),
        (new(2, 3, Backdrops.SnowField, Guests.Get("polar bear")), [3, 1, 2], MO430_SoundKey.AskFiveWithTwo, MO430_SoundKey.kr_mo417_na_07, MO430_SoundKey.kr_mo430_na2_06),
        (new(1, 3, Backdrops.FairyLand, Guests.Get("fairy")), [2, 3, 1], MO430_SoundKey.AskFourWithOne, MO430_SoundKey.kr_mo412_na_06, MO430_SoundKey.kr_mo430_na2_05),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<MO430_Entry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE6F5));
        scene.Entry.intro = scene.Stage<MO430_Intro>(stage =>
        {
            Add(stage, s_intro);
        });
        foreach (var round in s_rounds)
            scene.Stage<MO430_Stage>(stage =>
            {
                Add(stage, round.Crossing);
                (stage.task, stage.sum, stage.hint, stage.answer) = (round.Task, round.Sum, round.Hint, round.Crossing.Second);
                stage.askedSum = $"{round.Crossing.First} + ? = {round.Crossing.First + round.Crossing.Second}";
                stage.answers = new Node("numbers", stage.Node) { LocalPosition = new(0, AnswersY, 0) }.Add<AnswerRow>();
                stage.selections = [.. round.Choices.Select(number =>
                {
                    var pebble = new Node($"pebble {number}", stage.answers.Node);
                    pebble.Picture(StonePictures.Pebble(number), default, 190, order: 45);
                    pebble.Area(new(200, 190));
                    // A number on the edge would count as a second one.
                    BrightEdge.Add(pebble, shape: StonePictures.Pebble(0));
                    return pebble;
                })];
            });
    }

    private static void Add(MO430_Crossing stage, Crossing crossing)
    {
        crossing.Where.AddTo(stage.Node);
        stage.Node.Picture(StonePictures.River, new(0, -540 + (StonePictures.River.Size.Y / 2)), order: 1);
        stage.sign = stage.Node.Picture(StonePictures.Sign(crossing.First + crossing.Second), new(0, SignY), 440 * 0.86f, order: 0).Node;
        stage.firstStone = stage.Node.Picture(StonePictures.Stone(crossing.First), new(-StoneX, StoneY), 210, order: 10).Node;
        stage.questionStone = QuestionStone(stage.Node, crossing.Second);
        stage.friend = stage.Node.Figure(crossing.Friend, new(BankX + 55, FeetY + 30), FriendSize, order: 15);
        stage.dozo = stage.Node.Figure(Cast.Vezo, new(-1400, FeetY), FriendSize, order: 20).Node.Add<MO430_Dozo>(dozo => dozo.startingPoint = new(130 - BankX, FeetY - 30));
        stage.goalPoint = new(BankX - 130, FeetY - 30);
    }

    private static MO430_QuestionStone QuestionStone(Node stage, int number)
    {
        var stone = new Node("question stone", stage) { LocalPosition = new(StoneX, StoneY, 0) };
        var icon = stone.Picture(StonePictures.Stone(0), default, 210, order: 10).Node;
        var answer = stone.Picture(StonePictures.Stone(number), default, 210, order: 10).Node;
        return stone.Add<MO430_QuestionStone>(own => (own.questionIcon, own.answerNumber) = (icon, answer));
    }

    /// <param name="First">The number of the first stone.</param>
    /// <param name="Second">The number that the other one has lost.</param>
    /// <param name="Friend">Who waits on the other side.</param>
    private sealed record Crossing(int First, int Second, Backdrop Where, SkeletonData Friend);
}
