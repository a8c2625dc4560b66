namespace Tovana.Contents.Logic.LM411;

/// <summary>A dance behind a curtain, each time before another scenery. At first the wrong ones are still there, later some never danced.</summary>
[SoundsOf(typeof(OnlyShown))]
public class LM411Scene : Lecture
{
    private const float Floor = -292, DancerHeight = 500, Widest = 340, Room = 1300, CardsAt = -410;
    private const int DarkOrder = 15, DancerOrder = 20;

    protected static LM411_Friend Bimo { get; } = new(Cast.Bimo, LM411_SoundKey.clearChaList_0, LM411_SoundKey.failChaList_0, LM411_SoundKey.never_0);
    protected static LM411_Friend Dozo { get; } = new(Cast.Dozo, LM411_SoundKey.clearChaList_1, LM411_SoundKey.failChaList_1, LM411_SoundKey.never_1);
    protected static LM411_Friend Zerodavi { get; } = new(Cast.Zerodavi, LM411_SoundKey.clearChaList_2, LM411_SoundKey.failChaList_2, LM411_SoundKey.never_2);
    protected static LM411_Friend Vezez { get; } = new(Cast.Vezez, LM411_SoundKey.clearChaList_3, LM411_SoundKey.failChaList_3, LM411_SoundKey.never_3);
    protected static LM411_Friend Vezo { get; } = new(Cast.Vezo, LM411_SoundKey.clearChaList_4, LM411_SoundKey.failChaList_4, LM411_SoundKey.never_4);

    protected virtual IEnumerable<LM411_Round> Rounds =>
    [
        new(Backdrops.Stage, Colors.Red, [Bimo, Dozo, Vezo], [Dozo], [Vezo], LM411_SoundKey.look_1, LM411_SoundKey.ask_1),
        new(Backdrops.Beach, Colors.Blue, [Vezez, Zerodavi, Bimo], [Vezez], [Bimo, Zerodavi], LM411_SoundKey.look_2, LM411_SoundKey.ask_2),
        new(Backdrops.Castle, Colors.Purple, [Dozo, Vezo, Vezez], [Vezo], [Dozo, Bimo], LM411_SoundKey.look_3, LM411_SoundKey.ask_3),
        new(Backdrops.Garden.In(Season.Autumn), Colors.Orange, [Bimo, Zerodavi, Dozo, Vezo], [Zerodavi], [Vezez, Bimo], LM411_SoundKey.look_4, LM411_SoundKey.ask_4),
        new(Backdrops.SnowField, Colors.Green, [Vezez, Dozo, Bimo, Zerodavi], [Bimo], [Vezo, Vezez, Dozo], LM411_SoundKey.look_5, LM411_SoundKey.ask_5),
        new(Backdrops.FairyLand, Colors.Pink, [Vezo, Bimo, Vezez, Dozo], [Vezez], [Zerodavi, Vezo, Bimo], LM411_SoundKey.look_6, LM411_SoundKey.ask_6),
    ];

    /// <summary>So many rounds begin with two dances; later one has to do.</summary>
    protected virtual int LongRounds => 3;

    protected virtual bool HasOpening => false;

    /// <summary>The rounds with the other music.</summary>
    protected virtual int[] OtherMusic => [2, 4];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        foreach (var (number, round) in Rounds.Index())
            scene.Stage<LM411_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.dark_bgPanel = stage.Node.Picture(s_dark, default, order: DarkOrder);
                foreach (var (friend, place) in round.Dancers.Zip(Arrange.Row(round.Dancers.Length, MathF.Min(Widest, Room / round.Dancers.Length))))
                {
                    var at = place + new Vector2(0, Floor);
                    var dancer = LM411_Cha.Add(stage.Node, friend.Who, at, DancerHeight, DancerOrder);
                    dancer.here = friend.Here;
                    stage.danceChaList.Add(dancer);
                    if (round.Gone.Contains(friend))
                    {
                        var mark = stage.Node.QuestionMark(at, order: DancerOrder);
                        OnlyShown.Add(mark.Node, OnlyShown_SoundKey.CardGap);
                        stage.gone.Add((dancer, mark));
                    }
                }
                stage.OfferFriends(new(0, CardsAt), answers: [.. Enumerable.Range(0, round.Gone.Length)],
                    [.. round.Gone.Concat(round.Others).Select(friend => (friend.Who, round.Dancers.Contains(friend) ? friend.Here : friend.Never))]);
                foreach (var (i, friend) in round.Gone.Index())
                    stage.greetings[i] = friend.Back;
                stage.curtain = stage.Node.StageCurtain(color: round.Curtain);
                (stage.isInAnyOrder, stage.look, stage.question) = (true, round.Look, round.Question);
                stage.dances = number < LongRounds ? 2 : 1;
                stage.music = OtherMusic.Contains(number) ? LM411_SoundKey.danceList_1 : LM411_SoundKey.danceList_0;
            });
        if (HasOpening)
            scene.CountsOpening();
    }

    private static readonly Picture s_dark = Picture.Draw("lights out", Backdrop.Width, Backdrop.Height, static p =>
        p.Fill(Shape.Box(Rect.Around(default, new(Backdrop.Width, Backdrop.Height))), Color.Rgb(0x171130)));
}
