/*
 * Shows a film and then one CallStage for each entry of Calls. An entry holds the two places, an
 * action that dresses the stage, the spoken lines and three answers. Build draws the places, lets
 * the two friends meet, dresses the stage, and then adds the lines and the word cards. That order
 * matters, because some of the dressing needs the speaker to be there already.
 */
namespace Tovana.Contents.Social.SE417;

/// <summary>A boy calls a girl six times, each time with another question word. Each wrong answer would be right for another one.</summary>
public sealed class SE417Scene : TalkScene
{
    /// <summary>
    /// These heights are where something stands, not its middle. Rails and Platform lie lower than
    /// Ground and serve the railway station alone.
    /// </summary>
    private const float Ground = -215, Rails = -262, Platform = -345, Tail = 0.6f;
    private const int Order = 30;

    private static readonly Vector2 s_boy = new(-470, Ground), s_girl = new(590, Ground), s_beside = new(260, Ground), s_bubble = new(400, 290);

    /// <summary>
    /// Code belongs to the instance, so the dictionary is made at the first reading and then kept.
    /// Its key is the same Code that Build gives to the VideoStage, and the two must stay equal for
    /// the film to be found. The film itself is put together when the function is called.
    /// </summary>
    public override IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??= new Dictionary<string, Func<Storyboard>> { [Code] = WrongAnswer.Film };

    private static Gesture Granny => About(Colors.Purple, "old woman");
    private static Gesture ThreeOClock => About(Colors.Yellow, "three oclock");

    /// <summary>
    /// In each call two answers carry a third key, the reply to a wrong answer, and the one without
    /// it fits the question. When answers are changed, exactly one has to stay without. The list is
    /// made anew at each reading, and Build reads it once.
    /// </summary>
    private static IEnumerable<Call> Calls =>
    [
        new(Backdrops.Room, Backdrops.Garden, static stage => stage.guest = stage.Node.Figure(Guests.Get("grandmother"), s_beside, 0.9f, Order),
            (SE417_SoundKey.ask_0, SE417_SoundKey.task_0, SE417_SoundKey.reply_0, SE417_SoundKey.recap_0),
            new Saying(SE417_SoundKey.garden_0, About(Colors.Green, "tulip"), SE417_SoundKey.noGarden_0), new(SE417_SoundKey.granny_0, Granny), new(SE417_SoundKey.three_0, ThreeOClock, SE417_SoundKey.noThree_0)),
        new(Backdrops.Kitchen, Backdrops.Beach, static stage => Put(stage, Things.SandCastle(2), 220),
            (SE417_SoundKey.ask_1, SE417_SoundKey.task_1, SE417_SoundKey.reply_1, SE417_SoundKey.recap_1),
            new Saying(SE417_SoundKey.granny_1, Granny, SE417_SoundKey.noGranny_1), new(SE417_SoundKey.bus_1, About(Colors.Red, "bus"), SE417_SoundKey.noBus_1), new(SE417_SoundKey.beach_1, About(Colors.Blue, "beach with umbrella"))),
        new(Backdrops.ToyRoom, Backdrops.AmusementPark, static stage =>
            {
                // Nothing stands beside her here: thing and guest stay null, and
                // CallStage.OnCreate passes over them. The ice cream is in her own hand, and she
                // goes on eating in a loop.
                stage.speaker.Hold(Pictures.Get("soft ice cream"), 190);
                stage.speaker.State.Set(0, "eat", loop: true);
            },
            (SE417_SoundKey.ask_2, SE417_SoundKey.task_2, SE417_SoundKey.reply_2, SE417_SoundKey.recap_2),
            new Saying(SE417_SoundKey.ice_2, About(Colors.Pink, "soft ice cream")), new(SE417_SoundKey.hungry_2, About(Colors.Orange, "fork and knife"), SE417_SoundKey.noHungry_2), new(SE417_SoundKey.fair_2, About(Colors.Brown, "ferris wheel"), SE417_SoundKey.noFair_2)),
        new(Backdrops.Bedroom, Backdrops.FarmYard, static stage => Put(stage, Pictures.Get("cow"), 230),
            (SE417_SoundKey.ask_3, SE417_SoundKey.task_3, SE417_SoundKey.reply_3, SE417_SoundKey.recap_3),
            new Saying(SE417_SoundKey.farm_3, About(Colors.Green, "tractor"), SE417_SoundKey.noFarm_3), new(SE417_SoundKey.three_3, ThreeOClock), new(SE417_SoundKey.cow_3, About(Colors.Brown, "cow face"), SE417_SoundKey.noCow_3)),
        new(Backdrops.Garden.In(Season.Autumn), Backdrops.RailwayStation, static stage =>
            {
                // Put adds half the height to the ground it gets, so the middle of the locomotive
                // is at -262 + 210 = -52.
                Put(stage, Pictures.Get("locomotive"), 420, Rails);
                // Meet has put her at Ground, -215. This moves her down to the platform at -345
                // and keeps her x.
                stage.speaker.Node.LocalPosition = new(s_girl.X, Platform, 0);
            },
            (SE417_SoundKey.ask_4, SE417_SoundKey.task_4, SE417_SoundKey.reply_4, SE417_SoundKey.recap_4),
            new Saying(SE417_SoundKey.train_4, About(Colors.Red, "locomotive")), new(SE417_SoundKey.station_4, About(Colors.Blue, "station house") with { Look = Station }, SE417_SoundKey.noStation_4), new(SE417_SoundKey.granny_4, Granny, SE417_SoundKey.noGranny_4)),
        new(Backdrops.Room.At(Daytime.Evening), Backdrops.Park.At(Daytime.Evening), static stage =>
            {
                Put(stage, DuckWithHat, 200);
                stage.speaker.Feel(Mood.Glad);
            },
            (SE417_SoundKey.ask_5, SE417_SoundKey.task_5, SE417_SoundKey.reply_5, SE417_SoundKey.recap_5),
            new Saying(SE417_SoundKey.park_5, About(Colors.Green, "deciduous tree"), SE417_SoundKey.noPark_5), new(SE417_SoundKey.evening_5, About(Colors.Purple, "crescent moon"), SE417_SoundKey.noEvening_5), new(SE417_SoundKey.duck_5, About(Colors.Yellow, "duck"))),
    ];

    /// <summary>Where trains stop, without one: that would be the answer to another question.</summary>
    private static Picture Station => Picture.Draw("station house", 600, 600, static p => p.Within(Craft.Box(0, 0, 600, 600, 90), static p =>
        p.Draw(Backdrops.RailwayStation.ToPicture(), Rect.Around(new(680, 90), new(Backdrop.Width, Backdrop.Height)))));

    /// <summary>
    /// The hat is drawn second, so that it lies over the duck.
    /// </summary>
    private static Picture DuckWithHat => Picture.Draw("duck with a hat", 230, 300, static p =>
    {
        p.Draw(Pictures.Get("duck"), Rect.Around(new(0, -40), new(220)));
        p.Draw(Pictures.Get("womans hat"), Rect.Around(new(-52, 84), new(110)));
    });

    protected override void Build()
    {
        var scene = new LectureScene<FilmFirstEntry, VideoShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x9FD8D0));
        scene.Stage<VideoStage>(film => film.videoInfo = new(Code));
        foreach (var call in Calls)
            scene.Stage<CallStage>(stage =>
            {
                var girl = Guests.Get("girl");
                stage.Node.Picture(Halves.Draw(call.Home, call.Away), default, Backdrop.Height);
                stage.Meet(girl, s_girl, Guests.Get("boy"), s_boy, Order);
                // Has to come after Meet, since some of these actions use stage.speaker to hold
                // something, to move her or to change her mood.
                call.Dress(stage);
                stage.Tell(call.Lines.Ask, call.Lines.Task, call.Lines.Reply, call.Lines.Recap);
                stage.words = WordCards.Add(stage.Node, girl, s_bubble, Tail, call.Answers);
            });
    }

    /// <summary>Something stands beside her.</summary>
    private static void Put(CallStage stage, Picture thing, float height, float ground = Ground) => stage.thing = stage.Node.Picture(thing, new(s_beside.X, ground + (height / 2)), height, Order - 5).Node;

    /// <summary>
    /// The signs differ in colour and picture, while mood and movement are the same for each
    /// answer, so her face gives no hint which one is right.
    /// </summary>
    private static Gesture About(Color color, string sign) => new(color, Mood.Glad, "talk", 0.3f, sign);
}
