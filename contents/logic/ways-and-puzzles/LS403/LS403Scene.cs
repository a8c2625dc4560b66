namespace Tovana.Contents.Logic.LS403;

/// <summary>A path with five holes, each filled by other blocks.</summary>
[SoundsOf(typeof(RoadTrip))]
public sealed class LS403Scene : Lecture
{
    private const float Half = RoadPieces.Thickness / 2;

    private static readonly (Shape[] Blocks, int[] Loose, Shape? Stray, string Find, RoadTalk Talk)[] s_rounds =
    [
        ([Box(-165, 30), Box(30, 165)], [1, 0], null, "red apple",
            new(LS403_SoundKey.ls403_kr_l_char_23_02, LS403_SoundKey.ls403_kr_l_na_80, "", "", LS403_SoundKey.found1)
            { Why = static (block, _) => block == 0 ? LS403_SoundKey.too_wide : LS403_SoundKey.too_narrow }),
        ([Cut(-180, Half, -180, -Half, 180, -Half), Cut(-180, Half, 180, Half, 180, -Half)], [1, 2, 0], Shape.Circle(85), "bread",
            new(LS403_SoundKey.hole2, LS403_SoundKey.blocks2, LS403_SoundKey.wrong2, "", LS403_SoundKey.found2)
            { Why = static (block, _) => block < 2 ? LS403_SoundKey.other_part : LS403_SoundKey.wrong2 }),
        ([Cut(-250, Half, -250, -Half, -60, -Half), Cut(-250, Half, 250, Half, 60, -Half, -60, -Half), Cut(250, Half, 250, -Half, 60, -Half)], [2, 3, 0, 1], Box(-70, 70), "cheese wedge",
            new(LS403_SoundKey.hole3, LS403_SoundKey.blocks3, "", "", LS403_SoundKey.found3)
            { Why = static (block, hole) => (block, hole) switch { (3, _) => LS403_SoundKey.slanted, (1, _) => LS403_SoundKey.too_wide, (_, 1) => LS403_SoundKey.too_narrow, _ => LS403_SoundKey.other_part } }),
        ([Box(-230, -60), Arch, Dome], [2, 3, 0, 1], Cut(-90, -Half, 0, Half, 90, -Half), "strawberry",
            new(LS403_SoundKey.hole4, LS403_SoundKey.blocks4, "", "", LS403_SoundKey.found4)
            { Why = static (block, hole) => (block, hole) switch { (3, _) => LS403_SoundKey.triangle4, (_, 0) => LS403_SoundKey.box4, (_, 1) => LS403_SoundKey.arch4, _ => LS403_SoundKey.dome4 } }),
        ([Box(-290, -140), Cut(-140, Half, -140, -Half, 60, -Half), Cut(-140, Half, 170, Half, 170, -Half, 60, -Half), Box(170, 290)], [3, 1, 0, 2], null, "",
            new(LS403_SoundKey.hole5, LS403_SoundKey.blocks5, "", "", "")
            {
                Why = static (block, hole) => (block, hole) switch
                {
                    (0, 3) or (2, 1) => LS403_SoundKey.too_wide,
                    (3, 0) or (1, 2) => LS403_SoundKey.too_narrow,
                    (0 or 3, _) => LS403_SoundKey.slanted,
                    _ => LS403_SoundKey.upright,
                },
            }),
    ];

    private static Shape Dome => Shape.Circle(new(85, -Half), 115).Common(Box(-60, 230));

    private static Shape Arch => Box(-60, 230).Cut(Dome);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, LS403Canvas, StageBase>(Code);
        Backdrops.Park.In(Season.Spring).AddTo(scene.Share.Node).Follow();
        scene.Share.mainCharacter = scene.Share.Node.Figure(Guests.Get("pig"), new(-1100, RoadPieces.Top), 0.95f, order: 26);
        FillingBasket.Give(scene.Share.mainCharacter);
        scene.Share.helloKey = LS403_SoundKey.ls403_kr_l_2na_08;
        foreach (var round in s_rounds)
            scene.Road(round.Talk, stage =>
            {
                stage.BrokenRoad(RoadLook.Country, round.Blocks, round.Loose, round.Stray is { } stray ? [stray] : null);
                var isLast = round.Find == "";
                stage.Reward(isLast ? Things.Basket() : Pictures.Get(round.Find), isLast ? 170 : 130);
                if (isLast)
                    stage.Node.Figure(Guests.Get("mouse"), new(690, RoadPieces.Top), 1.1f, order: 27);
            });
    }

    private static Shape Box(float left, float right) => Shape.Box(Rect.FromEdges(left, -Half, right, Half));

    private static Shape Cut(params float[] corners) => Shape.Polygon([.. corners.Chunk(2).Select(static corner => new Vector2(corner[0], corner[1]))]);
}
