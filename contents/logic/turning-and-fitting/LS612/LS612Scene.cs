namespace Tovana.Contents.Logic.LS612;

/// <summary>Five places, and at each a friend beside a map of it.</summary>
public sealed class LS612Scene : Lecture
{
    private const float CoverHeight = 132, ToyHeight = 108, StarHeight = 110;

    private static readonly Vector2 s_map = new(148, 0), s_hero = new(-572, -430);

    private static Round[] Rounds =>
    [
        new(Backdrops.Park, Cast.Vovev, Pictures.Kite, Things.Bush(), 0,
            new(Color.Rgb(0xB5E08A), Color.Rgb(0xF8EBC0), [Pictures.Get("fountain")], [Pictures.Get("house")]) { HasRiver = true },
            LS612_SoundKey.kr_l_3pk_01_04, LS612_SoundKey.kr_l_3na_23, LS612_SoundKey.park_smile, ["", LS612_SoundKey.park_bridge], More: LS612_SoundKey.kr_l_3na_22_01),
        new(Backdrops.FarmYard, Cast.Vezez, Pictures.SoccerBall, Pictures.Get("basket"), 2,
            new(Color.Rgb(0xD8E89A), Color.Rgb(0xE9C58E), [Pictures.Get("cow"), Pictures.Get("tractor")], [Pictures.Get("sunflower"), Pictures.Get("deciduous tree")]) { IsMirrored = true },
            LS612_SoundKey.farm_hi, LS612_SoundKey.kr_l_3na_21, LS612_SoundKey.farm_smile, [LS612_SoundKey.farm_way, LS612_SoundKey.farm_way, "", LS612_SoundKey.farm_end]),
        new(Backdrops.Beach, Cast.Dozo, Pictures.Get("teddy bear"), Pictures.Get("umbrella on ground"), 1,
            new(Color.Rgb(0xF9E2A8), Color.Rgb(0xFFF8E0), [Pictures.Get("palm tree"), Pictures.Get("volcano")], [Pictures.Get("sailboat"), Pictures.Get("crab")]),
            LS612_SoundKey.beach_hi, LS612_SoundKey.beach_look, LS612_SoundKey.beach_smile, [LS612_SoundKey.beach_end, "", LS612_SoundKey.beach_way, LS612_SoundKey.beach_way]),
        new(Backdrops.AmusementPark.At(Daytime.Evening), Cast.Vezo, Pictures.Get("yo-yo"), Pictures.Get("top hat"), 0,
            new(Color.Rgb(0xD9C7F2), Color.Rgb(0xFFF3D6), [Pictures.Get("ferris wheel"), Pictures.Get("circus tent")], [Pictures.Get("lollipop"), Pictures.Get("balloon")]) { IsMirrored = true },
            LS612_SoundKey.fair_hi, LS612_SoundKey.fair_look, LS612_SoundKey.fair_smile, ["", LS612_SoundKey.fair_end, LS612_SoundKey.fair_way, LS612_SoundKey.fair_way]),
        new(Backdrops.SnowField, Cast.Zerodavi, Pictures.Get("rocket"), Pictures.Get("tent"), 3,
            new(Color.Rgb(0xE6F3FB), Color.Rgb(0xB9D6EA), [Pictures.Get("snowman"), Pictures.Get("evergreen tree")], [Pictures.Get("penguin"), Pictures.Get("seal")]),
            LS612_SoundKey.snow_hi, LS612_SoundKey.snow_look, LS612_SoundKey.snow_smile, [LS612_SoundKey.snow_way, LS612_SoundKey.snow_way, LS612_SoundKey.snow_end, ""]),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD9B0));
        scene.Stage<LS612_Intro>(static stage =>
        {
            Backdrops.ToyRoom.AddTo(stage.Node);
            stage.hero = stage.Node.Figure(Cast.Bimo, new(0, -330), 1.5f, order: 10);
            stage.toys = [.. Rounds.Zip(new[] { -560, -340, 330, 540, 0 }, (round, x) => stage.Node.Picture(round.Toy, new(x, x == 0 ? -420 : -360), 170, order: 20).Node)];
        });
        foreach (var round in Rounds)
            scene.Stage<LS612_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.hero = stage.Node.Figure(round.Friend, s_hero, 1.3f, order: 30);
                AddMap(stage, round);
                (stage.hi, stage.look, stage.more, stage.smile) = (round.Hi, round.Look, round.More, round.Smile);
                stage.reasons = stage.choices.Zip(round.Reasons).ToDictionary();
            });
    }

    private static void AddMap(LS612_Stage stage, Round round)
    {
        var map = new Node("map", stage.Node) { LocalPosition = new(s_map, 0) };
        var drawn = round.Map with { IsUpsideDown = Game.Current.Random.Chance(0.5f) };
        var board = drawn.Draw();
        map.Picture(board, default, order: 15).OnPosts();
        drawn.AddLandmarks(map, order: 16);
        var ways = drawn.Ways;
        stage.star = map.Picture(Pictures.Star, ways[0][0], StarHeight, order: 20).Node;
        OnlyShown.Add(stage.star, LS612_SoundKey.ToTheEnd);
        foreach (var (i, way) in ways.Index())
        {
            var place = new Node($"place {i + 1}", map) { LocalPosition = new(way[^1], 0) };
            // Whoever touches what stands beside it has found the place, too.
            place.Area(new(130 + MathF.Abs(drawn.Beside), 140), new(drawn.Beside / 2, 0));
            place.Add<LS612_Button>(button =>
            {
                button.cover = place.Picture(round.Cover, default, CoverHeight, order: 21);
                button.light = place.Picture(s_light, default, order: 19);
                button.way = way;
                if (i != round.Answer)
                    return;
                button.toy = place.Picture(round.Toy, default, ToyHeight, order: 20).Node;
                button.toy.IsSwitchedOn = false;
            });
            stage.choices.Add(place);
        }
        stage.answers = [stage.choices[round.Answer]];
    }

    private static readonly Picture s_light = Picture.Draw("light around a place", 156, 156, static p =>
    {
        p.Fill(Shape.Circle(76), Color.White.WithAlpha(0.5f));
        p.Stroke(Shape.Circle(72), Color.White, 6);
    });

    private sealed record Round(
        Backdrop Where, SkeletonData Friend, Picture Toy, Picture Cover, int Answer, LS612_Map Map, string Hi, string Look, string Smile, string[] Reasons,
        string More = "");
}
