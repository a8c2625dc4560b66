namespace Tovana.Contents.Logic.LM404;

/// <summary>A long walk from the park to the snow, and something to find in each of five places.</summary>
public sealed class LM404Scene : Lecture
{
    private const float Ground = -430, ThingHeight = 215, ThingsApart = 250, WalkSeconds = 2.5f;

    private static readonly Vector2 s_friend = new(-520, Ground), s_bubble = new(-150, 230), s_things = new(250, Ground - 40);

    /// <summary>What the friend has seen comes first.</summary>
    private static (Backdrop Where, (Picture Picture, string Reply)[] Things, string Look, string Question, string Told)[] Places =>
    [
        (Backdrops.Park.In(Season.Autumn), [Seen("maple leaf"), (Pictures.Get("shamrock"), LM404_SoundKey.clover0), (Pictures.Get("fallen leaf").Tint(Colors.Brown), LM404_SoundKey.brown0)],
            LM404_SoundKey.look0, LM404_SoundKey.question0, LM404_SoundKey.told0),
        (Backdrops.Pasture, [(Feather(Colors.Blue), ""), (Feather(Colors.Red), LM404_SoundKey.red1), (Feather(Colors.Yellow), LM404_SoundKey.yellow1)],
            LM404_SoundKey.look1, LM404_SoundKey.question1, LM404_SoundKey.told1),
        (Backdrops.Meadow.In(Season.Spring),
            [Seen("tulip"), (Pictures.Get("sunflower"), LM404_SoundKey.sunflower2), (Pictures.Get("rose"), LM404_SoundKey.rose2), (Pictures.Get("white flower"), LM404_SoundKey.white2)],
            LM404_SoundKey.look2, LM404_SoundKey.question2, LM404_SoundKey.told2),
        (Backdrops.Bay, [Seen("spiral shell"), (Pictures.Get("oyster"), LM404_SoundKey.oyster3), (Pictures.Get("coral"), LM404_SoundKey.coral3), (Pictures.Get("crab"), LM404_SoundKey.crab3)],
            LM404_SoundKey.look3, LM404_SoundKey.question3, LM404_SoundKey.told3),
        (Backdrops.SnowField.At(Daytime.Evening), [Seen("gloves"), (Pictures.Get("scarf"), LM404_SoundKey.scarf4), (Pictures.Get("socks"), LM404_SoundKey.socks4), (Pictures.Get("billed cap"), LM404_SoundKey.cap4)],
            LM404_SoundKey.look4, LM404_SoundKey.question4, LM404_SoundKey.told4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, LM404_ShareData, StageBase>(Code);
        var friend = scene.Share.chaObj = scene.Share.Node.Figure(Cast.Zerodavi, s_friend, 1.35f, order: 70);
        scene.Share.basket = friend.Bone("hand").Container(Vessels.Basket(), new(0, -74), 215, order: 72);
        scene.Slides(WalkSeconds);
        foreach (var (i, place) in Places.Index())
            scene.Stage<LM404_Stage>(stage =>
            {
                stage.Node.LocalPosition = new(i * Backdrop.Width, 0, 0);
                place.Where.AddTo(stage.Node);
                var bubble = place.Things[0].Picture.InBubble(-0.8f);
                stage.bubblePanel = stage.Node.Picture(bubble, s_bubble, 420, order: 80).Node;
                stage.OfferThings(Arrange.Row(place.Things.Length, ThingsApart).Select(static at => s_things + at), ThingHeight, answer: 0, place.Things);
                (stage.look, stage.question, stage.told) = (place.Look, place.Question, place.Told);
            });
        scene.Stage<LM404_Ending>(static stage =>
        {
            stage.Node.LocalPosition = new(Places.Length * Backdrop.Width, 0, 0);
            Backdrops.Garden.In(Season.Winter).At(Daytime.Evening).AddTo(stage.Node);
        });
    }

    private static (Picture Picture, string Reply) Seen(string name) => (Pictures.Get(name), "");

    private static Picture Feather(Color color) => Pictures.Get("feather").Tint(color);
}
