namespace Tovana.Contents.Math.MN401;

/// <summary>Five windows, and who waits behind them.</summary>
public sealed class MN401Scene : Lecture
{
    private const float WindowY = -40, FriendSize = 0.78f, FriendsApart = 260;

    private static readonly Vector2 s_beside = new(-800, -390), s_aboveWindow = new(0, 320);

    private static readonly (Season Season, Daytime Time, uint Wings, Picture Beside, SkeletonData[] Friends)[] s_rounds =
    [
        (Season.Summer, Daytime.Day, 0x4BB58A, Pictures.Get("sunflower"), [Cast.Bimo]),
        (Season.Spring, Daytime.Day, 0xF4727C, Pictures.Get("automobile"), [Cast.Vezez, Cast.Vezo]),
        (Season.Winter, Daytime.Day, 0x5B8DEF, Pictures.Get("snowman"), [Cast.Dozo]),
        (Season.Autumn, Daytime.Evening, 0xF08A3C, Pictures.Get("hedgehog"), [Cast.Vovev, Cast.Rudov]),
        (Season.Summer, Daytime.Night, 0x9B7BE0, Pictures.Get("owl"), [Cast.Zerodavi, Cast.Dodu]),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, MN401ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x8ED2F2));
        scene.Share.knockParticlePrefab = scene.Share.Node.Effect(Particles.Stars);
        foreach (var round in s_rounds)
            scene.Stage<MN401Stage>(stage =>
            {
                Backdrops.HouseFront.In(round.Season).At(round.Time).AddTo(stage.Node);
                stage.Node.Picture(OpeningWindow.Inside, new(0, WindowY), OpeningWindow.Height);
                stage.targets = [.. round.Friends.Select((friend, i) => Friend(stage.Node, friend, (i - ((round.Friends.Length - 1) / 2f)) * FriendsApart))];
                stage.windowHighlightRenderer = stage.Node.Picture(OpeningWindow.Shine, new(0, WindowY), order: -1);
                stage.window = Window(stage.Node, Color.Rgb(round.Wings), round.Season);
                stage.knockDots = KnockDots.Make(stage.Node, s_aboveWindow, round.Friends.Length);
                stage.speechBubbleRoot = Bubble(stage.Node, round.Friends.Length);
                stage.Node.Figure(Rigs.Prop(round.Beside, 190), s_beside, order: 30).Node.Add<MN401Extra>(static extra =>
                    extra.randomCountInfos = [new("idle", 1, 4), new("touch", 1, 2), new("idle", 2, 5), new("dance", 1, 3)]);
            });
    }

    private static MN401Target Friend(Node stage, SkeletonData friend, float x) =>
        stage.Figure(friend, new(x, WindowY - (OpeningWindow.Height / 2) - 10), FriendSize, order: 10).Node.Add<MN401Target>();

    private static MN401Window Window(Node stage, Color color, Season season)
    {
        var window = stage.Figure(OpeningWindow.Make(color, season), new(0, WindowY), order: 20).Node;
        window.Area(new(OpeningWindow.Width, OpeningWindow.Height));
        return window.Add<MN401Window>();
    }

    /// <summary>The number, and as many dots.</summary>
    private static Node Bubble(Node stage, int number) =>
        stage.Picture(NumberBubble.Make(number), new(number == 1 ? 205 : 330, 250), 260, order: 40).Node;
}
