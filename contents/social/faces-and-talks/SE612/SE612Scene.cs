namespace Tovana.Contents.Social.SE612;

/// <summary>A day with a new neighbour: at the tea table, at hide-and-seek, and at the tea table in the evening.</summary>
public sealed class SE612Scene : TalkScene
{
    private const float Ground = -215, Outside = -1150, Lawn = -280, Tail = -0.6f, TableTop = 168;
    private const int Order = 30;

    private static readonly Vector2 s_left = new(-470, Ground), s_right = new(470, Lawn), s_table = new(130, Lawn + 30), s_bubble = new(-170, 225);

    protected override void Build()
    {
        // He has just moved in, so he isn't the boy whom everybody knows.
        var (girl, boy) = (Guests.Get("girl"), Cast.Of(Guests.LookOf("boy") with { Name = "boy", Hair = Color.Rgb(0xD9743A), Shirt = Colors.Green }));
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xC9E8A8));
        scene.Stage<NeighbourStage>(stage =>
        {
            Backdrops.Garden.In(Season.Spring).AddTo(stage.Node);
            Meet(stage, boy, new(Outside, Lawn), girl, s_right);
            SetTable(stage, ("teapot", -20, 120), ("hot beverage", -150, 80), ("shortcake", 120, 80));
            (stage.place, stage.hi, stage.recap) = (new(s_left.X, Lawn), SE612_SoundKey.hi_0, SE612_SoundKey.recap_0);
            stage.turns =
            [
                new(Words(stage, boy, new(SE612_SoundKey.door_0, Gesture.Hello), new(SE612_SoundKey.train_0, About(Colors.Red, "locomotive"), SE612_SoundKey.noTrain_0)), SE612_SoundKey.task_0, SE612_SoundKey.reply_0),
                new(Words(stage, boy, new(SE612_SoundKey.shoe_0, About(Colors.Orange, "running shoe"), SE612_SoundKey.noShoe_0), new(SE612_SoundKey.play_0, About(Colors.Green, "kite"))), SE612_SoundKey.ask_0, SE612_SoundKey.answer_0),
            ];
        });
        scene.Stage<BushStage>(stage =>
        {
            Backdrops.Meadow.AddTo(stage.Node);
            var bush = Things.Bush();
            stage.bush = stage.Node.Picture(bush, new(420, Ground + 150), 330, Order + 10).Node;
            Meet(stage, girl, s_left, boy, new(420, Ground));
            (stage.place, stage.where, stage.hi, stage.recap) = (new(170, Ground - 20), SE612_SoundKey.where_1, SE612_SoundKey.hi_1, SE612_SoundKey.recap_1);
            stage.turns =
            [
                new(Words(stage, girl, new(SE612_SoundKey.soup_1, About(Colors.Orange, "steaming bowl"), SE612_SoundKey.noSoup_1), new(SE612_SoundKey.scared_1, new(Colors.Purple, Mood.Surprised, "surprise", 0.4f, "ghost"))), SE612_SoundKey.task_1, SE612_SoundKey.reply_1),
                new(Words(stage, girl, new(SE612_SoundKey.hide_1, About(Colors.Green, "see no evil monkey")), new(SE612_SoundKey.snow_1, About(Colors.Blue, "snowflake"), SE612_SoundKey.noSnow_1)), SE612_SoundKey.ask_1, SE612_SoundKey.answer_1),
            ];
        });
        scene.Stage<ToothStage>(stage =>
        {
            Backdrops.Garden.In(Season.Spring).At(Daytime.Evening).AddTo(stage.Node);
            Meet(stage, boy, s_left with { Y = Lawn }, girl, s_right);
            stage.apple = SetTable(stage, ("teapot", -60, 120), ("hot beverage", -170, 80), ("red apple", 130, 90))[^1];
            (stage.hi, stage.recap) = (SE612_SoundKey.hi_2, SE612_SoundKey.recap_2);
            stage.turns =
            [
                new(Words(stage, boy, new(SE612_SoundKey.gap_2, new(Colors.Pink, Mood.Surprised, "surprise", 0.4f, "tooth")), new(SE612_SoundKey.bus_2, About(Colors.Blue, "bus"), SE612_SoundKey.noBus_2)), SE612_SoundKey.task_2, SE612_SoundKey.reply_2),
                new(Words(stage, boy, new(SE612_SoundKey.ball_2, About(Colors.Orange, "basketball"), SE612_SoundKey.noBall_2), new(SE612_SoundKey.apple_2, About(Colors.Green, "red apple"))), SE612_SoundKey.ask_2, SE612_SoundKey.answer_2),
            ];
        });
    }

    private static void Meet(ChatStage stage, SkeletonData speaker, Vector2 from, SkeletonData friend, Vector2 at) =>
        (stage.speaker, stage.friend) = (stage.Node.Figure(speaker, from, order: Order), stage.Node.Figure(friend, at, order: Order, looksLeft: true));

    private static WordCards Words(ChatStage stage, SkeletonData speaker, params Saying[] sayings)
    {
        var words = WordCards.Add(stage.Node, speaker, s_bubble, Tail, sayings);
        words.othersFadeSeconds = 0.3f;
        return words;
    }

    /// <summary>Words about a thing.</summary>
    private static Gesture About(Color color, string sign) => new(color, Mood.Calm, "talk", 0.3f, sign);

    /// <summary>A table, and what stands on it: its name, its place from the middle, its height.</summary>
    private static Node[] SetTable(ChatStage stage, params (string Thing, float X, float Height)[] things)
    {
        var table = Things.Table();
        stage.Node.Picture(table, s_table + new Vector2(0, table.Size.Y / 2), order: Order - 10);
        return [.. things.Select(thing => stage.Node.Picture(Pictures.Get(thing.Thing), s_table + new Vector2(thing.X, TableTop + (thing.Height / 2)), thing.Height, Order - 5).Node)];
    }
}
