namespace Tovana.Contents.Math.MS604;

/// <summary>Solids are found in things, turned, and pressed on paper: a cylinder and prisms. Other lectures do the same with other solids.</summary>
[SoundsOf(typeof(TurningSolid))]
public class MS604Scene : Lecture
{
    private const float CardWidth = 190, CardHeight = 210, CardsApart = 212, StampSize = 1.15f;

    private static readonly Vector2 s_cards = new(215, 20);

    protected virtual StampCourse Course => new(
        [
            new(Backdrops.ToyRoom, Color.Rgb(0xF0C48C), Guests.Get("girl"), Solids.Cylinder(Colors.Red), new TurnStep(TurnWays.Up, MS604_SoundKey.kr_ms606_na3_04, MS604_SoundKey.kr_ms606_na4_01)),
            new(Backdrops.ToyRoom, Color.Rgb(0xF0C48C), Guests.Get("girl"), Solids.Prism(4, Colors.Green), new TurnStep(TurnWays.Across, MS604_SoundKey.kr_ms606_na3_07, MS604_SoundKey.kr_ms606_na4_03)),
            new(Backdrops.ToyRoom, Color.Rgb(0xF0C48C), Guests.Get("girl"), Solids.Cylinder(Colors.Blue), new TurnStep(TurnWays.Round, MS604_SoundKey.kr_ms606_na3_09, MS604_SoundKey.kr_ms606_na4_02)),
        ],
        (new(Backdrops.ToyRoom, Guests.Get("girl"), Solids.Cylinder(Colors.Red),
            [(Pictures.Get("drum"), Solids.Cylinder(Colors.Red, radius: 84, height: 130)), (RoundThings.Can, Solids.Cylinder(Colors.Orange)), (RoundThings.Battery, Solids.Cylinder(Colors.Green, radius: 56)), (RoundThings.OilDrum, Solids.Cylinder(Colors.Blue))],
            [Pictures.Get("package"), Pictures.Get("soccer ball"), Pictures.Get("cheese"), Pictures.Get("book")],
            new(MS604_SoundKey.kr_ms604_fch2_01, MS604_SoundKey.kr_ms604_fch2_02, MS604_SoundKey.kr_ms604_fch2_03, MS604_SoundKey.kr_ms604_fch2_04, MS604_SoundKey.kr_ms604_na3_01, MS604_SoundKey.NoCircles, MS604_SoundKey.kr_ms604_fch2_05)),
        [
            new(Backdrops.ToyRoom, Color.Rgb(0xF0C48C), Guests.Get("girl"), Solids.Cylinder(Colors.Red), MS604_SoundKey.kr_ms604_na3_08, MS604_SoundKey.kr_ms604_na3_06, MS604_SoundKey.kr_ms604_na4_01),
        ]),
        (new(Backdrops.Garden, Guests.Get("boy"), Solids.Prism(3, Colors.Orange),
            [(Pictures.Get("cheese"), Solids.Prism(3, Colors.Yellow, height: 110)), (Pictures.Get("package"), Solids.Prism(4, Colors.Orange, height: 120)), (Pictures.Get("house"), Solids.Prism(5, Colors.Pink, height: 130)), (Pictures.Get("pencil"), Solids.Prism(6, Colors.Orange, radius: 44, height: 210))],
            [Pictures.Get("drum"), Pictures.Get("basketball"), Pictures.Get("tangerine"), Pictures.Get("doughnut")],
            new(MS604_SoundKey.kr_ms604_mch_01, MS604_SoundKey.kr_ms604_mch_03, MS604_SoundKey.kr_ms604_mch_04, MS604_SoundKey.kr_ms604_mch_05_2, MS604_SoundKey.kr_ms604_na3_09, MS604_SoundKey.NoCorners, MS604_SoundKey.kr_ms604_mch_06)),
        [
            new(Backdrops.Garden, Color.Rgb(0xF4E3C8), Guests.Get("boy"), Solids.Prism(3, Colors.Orange), MS604_SoundKey.kr_ms604_na3_11, MS604_SoundKey.kr_ms604_na3_15, MS604_SoundKey.kr_ms604_na3_07),
            new(Backdrops.Stage, Color.Rgb(0xBFE3EE), Cast.Dodu, Solids.Prism(4, Colors.Green), MS604_SoundKey.kr_ms604_na3_12, MS604_SoundKey.kr_ms604_na3_16, MS604_SoundKey.kr_ms604_na3_07),
            new(Backdrops.Classroom, Color.Rgb(0xE9B98A), Cast.Zerodavi, Solids.Prism(5, Colors.Purple), MS604_SoundKey.kr_ms604_na3_13, MS604_SoundKey.kr_ms604_na3_17, MS604_SoundKey.kr_ms604_na3_07),
            new(Backdrops.Kitchen, Color.Rgb(0x9BD3C7), Guests.Get("grandfather"), Solids.Prism(6, Colors.Pink), MS604_SoundKey.kr_ms604_na3_14, MS604_SoundKey.kr_ms604_na3_18, MS604_SoundKey.kr_ms604_na3_07),
        ]));

    /// <summary>The key of what is heard with a wrong card.</summary>
    protected virtual string Refusal => MS604_SoundKey.c0162_04_boing;

    /// <summary>Sets what is heard when a solid is turned.</summary>
    protected virtual void Sound(TurningSolid solid) => (solid.turnKeys, solid.dropKey) = ((MS604_SoundKey.lc601_04_slide_02, MS604_SoundKey.mn416_touch_5), "");

    protected override void Build()
    {
        var course = Course;
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBDEBE3));
        scene.Stage<MS604_QuizStage>(stage => AddHunt(stage, course.Round.Hunt));
        foreach (var lesson in course.Lessons)
            scene.Stage<TurnLesson>(stage =>
            {
                lesson.Prepare(stage, lesson == course.Lessons[^1] ? MS604_SoundKey.mn451_stagestart_06 : MS604_SoundKey.mn451_stagestart_04);
                Sound(stage.solid);
            });
        foreach (var stamp in course.Round.Stamps)
            scene.Stage<MS604_StampStage>(stage => AddStamp(stage, stamp, course.OnPoint));
        scene.Stage<MS604_QuizStage>(stage => AddHunt(stage, course.Cornered.Hunt));
        foreach (var stamp in course.Cornered.Stamps)
            scene.Stage<MS604_StampStage>(stage => AddStamp(stage, stamp, course.OnPoint));
    }

    private void AddHunt(MS604_QuizStage stage, Hunt hunt)
    {
        hunt.Where.AddTo(stage.Node);
        stage.hero = stage.Node.Figure(hunt.Hero, new(-520, hunt.Where.Where(Place.Ground).Bottom - 40), 1.5f, order: 30);
        var wish = hunt.Wish.ToPicture(Quaternion.Identity).InBubble(-0.6f);
        stage.bubble = stage.Node.Picture(wish, new(-395, 285), 230, order: 40).Node;
        var things = hunt.Found.Select(static found => found.Thing).Concat(hunt.Others).ToArray();
        stage.Node.Picture(Things.Board((things.Length / 2 * CardsApart) + 50, 540), s_cards, 560, order: 5).OnPosts();
        var places = Arrange.Rows(things.Length, 2, new(CardsApart, 235));
        foreach (var (i, thing) in things.Index())
        {
            var card = thing.OnCard(Colors.Blue, CardWidth, CardHeight);
            stage.choices.Add(stage.Node.Picture(card, s_cards + places[i], order: 10).Node);
        }
        stage.answers = stage.choices[..hunt.Found.Length];
        stage.useShuffle = true;
        stage.backs = stage.answers.Zip(hunt.Found).ToDictionary(static pair => pair.First, static pair => pair.Second.Solid.ToPicture(Quaternion.Identity).OnCard(Colors.Green, CardWidth, CardHeight));
        stage.success = stage.Node.Effect(Particles.Stars, order: 60);
        (stage.lines, stage.refuses) = (hunt.Lines, Refusal);
    }

    private void AddStamp(MS604_StampStage stage, Stamp stamp, string onPoint)
    {
        stage.friend = FriendAtTable.Add(stage.Node, stamp.Where, stamp.Table, stamp.Friend);
        stage.solid = TurningSolid.Add(stage.Node, stamp.Solid, new(-20, 140), order: 20);
        stage.solid.Node.LocalScale = new(StampSize);
        Sound(stage.solid);
        stage.book = PrintBook.Add(stage.Node, new(400, -310), order: 10);
        stage.brush = stage.Node.Picture(Pictures.Get("paintbrush"), new(-70, 10), 170, order: 40).Node;
        stage.success = stage.Node.Effect(Particles.Clear, order: 60);
        (stage.task, stage.standing, stage.lying, stage.onPoint) = (stamp.Task, stamp.Standing, stamp.Lying, onPoint);
    }
}
