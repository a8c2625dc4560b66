namespace Tovana.Contents.Math.MM608;

/// <summary>Five friends, each of whom needs a clock of another kind.</summary>
public sealed class MM608Scene : Lecture
{
    private const float HeroAt = -540, ClocksAt = 165, ClocksApart = 265;

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE0B8));
        Add(scene, Backdrops.Room, ClockKind.Cuckoo, [ClockKind.Alarm, ClockKind.Cuckoo, ClockKind.Watch], MM608_SoundKey.kr_mm608_na_01_b, MM608_SoundKey.mm608_cuckoo_3, MM608_SoundKey.kr_mm608_na_02_b,
            static stage => Stand(stage, Guests.Get("grandfather")));
        Add(scene, Backdrops.Bedroom, ClockKind.Alarm, [ClockKind.Hourglass, ClockKind.Wall, ClockKind.Alarm], MM608_SoundKey.AskAlarm, MM608_SoundKey.mm608_alarm_2, MM608_SoundKey.kr_mm608_na_03_b, static stage =>
        {
            var bed = stage.Node.Bed(new(-440, -385), color: Colors.Orange, order: 10);
            (stage.hero, stage.isAsleep) = (bed.Tuck(Cast.Rudov), true);
            stage.celebrate = _ => bed.Wake("greeting");
        });
        Add(scene, Backdrops.Street.In(Season.Spring), ClockKind.Watch, [ClockKind.Watch, ClockKind.Cuckoo, ClockKind.Alarm], MM608_SoundKey.AskWatch, MM608_SoundKey.mo523_10_robotsuccess01, MM608_SoundKey.kr_mm608_na_04_b, static stage =>
        {
            Stand(stage, Guests.Get("robot"));
            stage.celebrate = watch =>
            {
                watch.IsSwitchedOn = false;
                stage.hero.Hold(ClockShop.Of(ClockKind.Watch), 130);
                stage.hero.State.PlayOnce("correct");
            };
        });
        Add(scene, Backdrops.Playground, ClockKind.Stopwatch, [ClockKind.Wall, ClockKind.Cuckoo, ClockKind.Stopwatch, ClockKind.Digital], MM608_SoundKey.AskStopwatch, MM608_SoundKey.MO408_character_jump_1, MM608_SoundKey.kr_mm608_na_05_b, static stage =>
        {
            // She jumps over the hurdle between her and the clocks.
            Stand(stage, Cast.Vovev, HeroAt - 65);
            stage.Node.Picture(Things.Hurdle(), new(-405, Floor(Backdrops.Playground) + 75), 150, order: 9);
            stage.celebrate = _ => stage.hero.Node.JumpTo(new Vector2(80, stage.hero.Node.Position.Y), 260, 1);
        });
        Add(scene, Backdrops.Kitchen, ClockKind.Digital, [ClockKind.Stopwatch, ClockKind.Digital, ClockKind.Cuckoo, ClockKind.Wall], MM608_SoundKey.kr_mm608_ch_01_b, MM608_SoundKey.mm608_electronicalarm_1, MM608_SoundKey.kr_mm608_na_06_b,
            static stage => Stand(stage, Guests.Get("girl")));
    }

    private static void Add(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop where, ClockKind answer, ClockKind[] clocks, string question, string sound, string closing, Action<MM608_Stage> setUp) => scene.Stage<MM608_Stage>(stage =>
    {
        where.AddTo(stage.Node);
        (stage.question, stage.sound, stage.closing) = (question, sound, closing);
        stage.shelf = new Node("shelf", stage.Node) { LocalPosition = new(0, -540, 0) };
        stage.shelf.Picture(s_board, new(0, s_board.Size.Y / 2), order: 20);
        stage.choices = [.. clocks.Zip(Arrange.Row(clocks.Length, ClocksApart).ExShuffle(), (kind, at) => Clock(stage.shelf, kind, at + new Vector2(ClocksAt, s_board.Size.Y - 24)))];
        stage.kinds = stage.choices.Zip(clocks).ToDictionary();
        stage.answers = [stage.choices[Array.IndexOf(clocks, answer)]];
        setUp(stage);
    });

    private static void Stand(MM608_Stage stage, SkeletonData friend, float x = HeroAt) =>
        stage.hero = stage.Node.Figure(friend, new(x, -330), 1.15f, order: 10);

    private static float Floor(Backdrop where) => where.Where(Place.Ground).Bottom;

    private static Node Clock(Node shelf, ClockKind kind, Vector2 at)
    {
        var clock = shelf.Figure(ClockShop.Figure(kind), at, order: 30).Node;
        clock.Name = $"{kind}";
        return clock;
    }

    private static readonly Picture s_board = Picture.Draw("counter for clocks", Backdrop.Width, 130, static p =>
    {
        p.Fill(Craft.Box(0, -10, Backdrop.Width, 110), Colors.Wood);
        p.Fill(Craft.Box(0, 40, Backdrop.Width, 44), Colors.Wood.Sunny(0.35f));
        p.Fill(Craft.Box(0, 14, Backdrop.Width, 10), Colors.Wood.Darker(0.2f));
    });
}
