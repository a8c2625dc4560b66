namespace Tovana.Contents.Coding.C1065;

/// <summary>A dwarf and his digger look for treasures in five places, and the child tells the digger what to do at soil and at rocks.</summary>
public sealed class C1065Scene : CodingScene
{
    /// <summary>How far before a thing the digger stands.</summary>
    internal const float Reach = 165;

    private const float GroundY = -165, Home = -540, Goal = 375, TreasureX = 615, Middle = 40, Row = 690, MostApart = 330, DiggerHeight = 195;

    private static Site[] Sites =>
    [
        new("", Backdrops.Pasture, Color.Rgb(0xA9744B), "amphora", C1065_SoundKey.kr_c1065_mch_07, C1065_SoundKey.kr_c1065_mch_11),
        new("ss", Backdrops.Bay, Color.Rgb(0xE2BC7C), "coin", C1065_SoundKey.kr_c1065_mch_08, C1065_SoundKey.kr_c1065_mch_12),
        new("rr", Backdrops.DinosaurLand, Color.Rgb(0xB5683F), "bone", C1065_SoundKey.kr_c1065_mch_09, C1065_SoundKey.kr_c1065_mch_13),
        new("srr", Backdrops.Mountainside.At(Daytime.Evening), Color.Rgb(0x8C6A5A), "gem stone", C1065_SoundKey.kr_c1065_mch_10, C1065_SoundKey.kr_c1065_mch_14),
        new("ssrr", Backdrops.Castle.At(Daytime.Night), Color.Rgb(0x6B5568), "treasure", C1065_SoundKey.LastTask, C1065_SoundKey.kr_c1065_mch_15),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xE9C79B));
        scene.Stage<C1065_Intro>(static stage =>
        {
            Backdrops.Pasture.In(Season.Spring).AddTo(stage.Node);
            stage.dwarf = stage.Node.Figure(Guests.Get("dwarf"), new(-380, -380), 1.35f, order: 30);
            stage.digger = Digger.Add(stage.Node, new(200, -390), 380, hasDriver: false);
        });
        var sites = Sites;
        scene.Stage<C1065_Tutorial>(stage =>
        {
            stage.way = Road(stage, sites[0]);
            stage.samples =
            [
                (C1065_Object.Add(stage.Node, C1065ObjectType.Soil, sites[0].Soil, new(-120, GroundY)), C1065_SoundKey.kr_c1065_mch_04),
                (C1065_Object.Add(stage.Node, C1065ObjectType.Rock, sites[0].Soil, new(310, GroundY)), C1065_SoundKey.kr_c1065_mch_05),
            ];
        });
        scene.Stage<C1065_LongWayStage>(stage =>
        {
            (stage.way, stage.treasure) = Lay(stage, sites[0]);
            (stage.task, stage.clear, stage.tooShort) = (sites[0].Task, sites[0].Clear, C1065_SoundKey.kr_c1065_mch_16);
            stage.opening = C1065_SoundKey.kr_c1065_mch_06;
            stage.AddEndlessFrame(Arrow);
        });
        foreach (var (i, site) in sites.Index().Skip(1))
            scene.Stage<C1065_Stage>(stage =>
            {
                (stage.way, stage.treasure) = Lay(stage, site);
                (stage.task, stage.clear, stage.showsHand, stage.comesNear) = (site.Task, site.Clear, i is 1 or 3, i == sites.Length - 1);
                Fill(stage, site);
            });
        scene.Stage<C1065_Outro>(stage =>
        {
            Backdrops.EmptyRoom.AddTo(stage.Node);
            var shelf = Backdrops.EmptyRoom.Row(Place.Shelf, sites.Length);
            stage.treasures = [.. sites.Zip(shelf, (site, at) => stage.Node.Picture(Pictures.Get(site.Find), at + new Vector2(0, 66), 140, order: 5).Node)];
            stage.dwarf = stage.Node.Figure(Guests.Get("dwarf"), new(0, -400), 1.3f, order: 10);
            stage.visitors = [.. new[] { (Cast.Veziz, -540f), (Cast.Vovev, -340), (Cast.Rudov, 350), (Cast.Ziri, 560) }.Select(one => stage.Node.Figure(one.Item1, new(one.Item2, -370), order: 8))];
        });
    }

    private static BlockKind Arrow => new(C1065CommandType.Move, Things.Button(Symbol.Right, Colors.Green), Colors.Green);

    /// <summary>The place, and the digger.</summary>
    private static VehicleWay Road(StageBase stage, Site site)
    {
        site.Place.AddTo(stage.Node);
        var ground = DigPictures.Ground(site.Soil);
        stage.Node.Picture(ground, new(0, GroundY + 12 - (ground.Size.Y / 2)), order: 2);
        var digger = Digger.Add(stage.Node, new(Home, GroundY), DiggerHeight);
        return new Node("way", stage.Node).Add<VehicleWay>(way => (way.vehicle, way.length) = (digger, Goal - Home));
    }

    /// <summary>The same, and what lies buried at the end.</summary>
    private static (VehicleWay, Treasure) Lay(StageBase stage, Site site)
    {
        var way = Road(stage, site);
        var find = stage.Node.Picture(Pictures.Get(site.Find), new(TreasureX, GroundY + 80), 150, order: 1);
        var treasure = find.Node.Add<Treasure>(own =>
        {
            own.mark = stage.Node.Picture(Pictures.Get("cross mark"), new(TreasureX, GroundY - 4), 70, order: 4).Node;
            own.photo = StampedPhoto.Add(stage.Node, DigPictures.Photo(site.Place, site.Soil, site.Find), Pictures.Get("star"));
        });
        return (way, treasure);
    }

    /// <summary>Where only one kind is in the way its frame is there; where both are, the child chooses what the frames are for.</summary>
    private static void Fill(C1065_Stage stage, Site site)
    {
        var random = Game.Current.Random;
        var kinds = random.Shuffle(site.Kinds);
        stage.things = [.. kinds.Zip(Arrange.Row(kinds.Length, MathF.Min(MostApart, Row / (kinds.Length - 1))), (kind, at) =>
            C1065_Object.Add(stage.Node, kind, site.Soil, new(at.X + Middle, GroundY)).Node)];
        stage.AddFrames(C1065CommandType.If, kinds, Arrow,
            (C1065ObjectType.Soil, DigPictures.Heap(site.Soil), new(C1065CommandType.Shovel, Digger.Shovel, Colors.Yellow)),
            (C1065ObjectType.Rock, DigPictures.Rock, new(C1065CommandType.Hammer, DigPictures.Hammer, Colors.Red)));
    }

    /// <param name="Things">What is in the way: soil and rocks, in any order.</param>
    /// <param name="Find">What lies buried at its end.</param>
    private sealed record Site(string Things, Backdrop Place, Color Soil, string Find, string Task, string Clear)
    {
        public C1065ObjectType[] Kinds => [.. Things.Select(static letter => letter == 's' ? C1065ObjectType.Soil : C1065ObjectType.Rock)];
    }
}
