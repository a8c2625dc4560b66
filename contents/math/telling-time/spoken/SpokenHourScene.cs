namespace Tovana.Contents.Math.Clocks;

/// <summary>The child's own clock stands beside a friend who wants to know the hour. A lecture says where, and what comes of it.</summary>
public abstract class SpokenHourScene : ClockScene
{
    private const float ClockSize = 0.8f, Ground = -410, FriendHeight = 400, CardHeight = 200, CardsApart = 160;
    private const int FriendOrder = 20, BubbleOrder = 40, CardOrder = 60;

    private static readonly Vector2 s_clock = new(-340, 40), s_friend = new(555, Ground), s_bubble = new(290, 240), s_cards = new(195, -60), s_microphone = new(80, -390);
    private static readonly Color[] s_colors = [Colors.Yellow, Colors.Pink, Colors.Green];

    /// <summary>Adds a stage with a question.</summary>
    protected static void Add<TStage>(LectureScene<BasicEntry, ShareData, StageBase> scene, Question question, Action<TStage> setUp)
        where TStage : SpokenHourStage, new() => scene.Stage<TStage>(stage =>
    {
        question.Place.AddTo(stage.Node);
        stage.Node.Picture(s_stand, new(s_clock.X, Ground + (s_stand.Size.Y / 2) - 10), order: 9);
        stage.Node.Picture(s_table, new(s_cards.X, Ground + (s_table.Size.Y / 2)), order: 8);
        stage.clock = AddClock(stage.Node, s_clock, ClockSize);
        stage.clock.PartOf(ClockPart.Strap).IsSwitchedOn = false;
        stage.friend = stage.Node.Figure(question.Friend, s_friend, height: FriendHeight, order: FriendOrder);
        var bubble = Things.SpeechBubble(460, 250, tail: 0.8f);
        var said = stage.Node.Picture(bubble, s_bubble, order: BubbleOrder).Node;
        stage.sign = TimeSign.Add(said, default, 170, BubbleOrder + 1);
        var cards = question.Hours.Select((hour, i) =>
            stage.Node.Picture(Things.Card($"{hour}", s_colors[i], 150, 190), s_cards + new Vector2((i - 1) * CardsApart, 0), CardHeight, CardOrder).Node).ToArray();
        var minute = TimeWords.HourAndMinute(question.Time).Minute;
        stage.choice = SpokenChoice.Add(stage.Node, s_microphone, SpokenHourStage.PhrasesAt(minute),
            [.. question.Hours.Zip(cards, (hour, card) => (TimeWords.Of((hour * TurningClock.Hour) + minute), card))]);
        stage.party = stage.Node.Effect(Particles.Clear, order: 90);
        (stage.time, stage.start, stage.question, stage.answer) = (question.Time, question.Start, question.Ask, question.Answer);
        setUp(stage);
    });

    private static readonly Picture s_stand = Picture.Draw("stand of a clock", 420, 260, static p =>
    {
        var wood = Color.Rgb(0xC98F5B);
        p.Fill(Craft.Box(0, 20, 70, 210), wood.Darker(0.15f));
        p.Solid(Craft.Box(0, -92, 330, 46, 20), wood, 10);
        p.Solid(Craft.Box(0, -56, 190, 40, 16), wood, 10);
    });

    /// <summary>The cards stand on it.</summary>
    private static readonly Picture s_table = Picture.Draw("table for cards", 540, 268, static p =>
    {
        var wood = Color.Rgb(0xC98F5B);
        foreach (var x in new[] { -215, 215 })
            p.Fill(Craft.Box(x, -14, 28, 240, 8), wood.Darker(0.15f));
        p.Solid(Craft.Box(0, 112, 520, 40, 16), wood, 10);
    });

    /// <summary>A time whose hour is asked for.</summary>
    /// <param name="Time">In minutes since midnight, like the time from which the clock runs there; it stands still where both are the same.</param>
    /// <param name="Hours">Those on the cards, from left to right.</param>
    /// <param name="Ask">The key of the question, and then that of what is said about the right hour.</param>
    protected sealed record Question(int Time, int Start, int[] Hours, Backdrop Place, SkeletonData Friend, string Ask, string Answer);
}
